// A blank app with the libraries that the real one draws and sends with: the real app can't get below its figures.
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore, createSlice } from '@reduxjs/toolkit'
import { create } from 'apisauce'
import { registerRootComponent } from 'expo'
import { useForm } from 'react-hook-form'
import { Pressable, Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { FadeIn } from 'react-native-reanimated'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import Svg, { Circle } from 'react-native-svg'
import Toast from 'react-native-toast-message'
import { Provider, useDispatch, useSelector } from 'react-redux'

/**
 * The state is a bare number, so the reducer returns the next one instead of changing a draft.
 */
const { actions, reducer } = createSlice({
  name: 'presses',
  initialState: 0,
  reducers: { press: (count) => count + 1 },
})
const store = configureStore({ reducer: { presses: reducer } })
/**
 * No request is sent with this. The screen draws its base address, which is enough to put the
 * library to use.
 */
const http = create({ baseURL: '/' })
const Stack = createNativeStackNavigator()

/**
 * Touches each library once: an animated entrance, a drawing, a form, the store and the HTTP
 * client. Its hooks need the store's Provider above it.
 */
const BlankScreen = () => {
  const dispatch = useDispatch()
  const presses = useSelector((state: ReturnType<typeof store.getState>) => state.presses)
  // No field is registered, so validation has nothing to refuse and each press gets through to the
  // dispatch: the text goes from "/ 0" to "/ 1".
  const { handleSubmit } = useForm()
  return (
    <Animated.View entering={FadeIn}>
      <Svg width={24} height={24}>
        <Circle cx={12} cy={12} r={10} />
      </Svg>
      <Pressable testID="blank-button" onPress={handleSubmit(() => dispatch(actions.press()))}>
        <Text>{`${http.getBaseURL()} ${presses}`}</Text>
      </Pressable>
    </Animated.View>
  )
}

/**
 * The order of nesting matters: the sheets' gestures work only below the gesture root, which needs
 * `flex: 1` to fill the screen. Toast comes after the navigation, so that it is drawn over it.
 */
const Blank = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <BottomSheetModalProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Blank" component={BlankScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </BottomSheetModalProvider>
        <Toast />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  </Provider>
)

registerRootComponent(Blank)
