export { LoginScreen, WelcomeScreen } from './auth'
