import type { RefreshControlProps as NativeProps } from 'react-native'
import { RefreshControl as NativeControl } from 'react-native'

export type RefreshControlProps = NativeProps

/** Pulling a list down refreshes it. */
export const RefreshControl = (props: RefreshControlProps) => <NativeControl {...props} />
