export { LoginScreen } from './login/LoginScreen'
export { WelcomeScreen } from './welcome/WelcomeScreen'
