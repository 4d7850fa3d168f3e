import type { RootState } from '../types'
import type { FlowParameters } from './parameters'

const noParameters: FlowParameters = {}

export const getCurrentFlow = ({ navigation }: RootState) => navigation.flow.name

export const getCurrentScreen = ({ navigation }: RootState) => navigation.flow.screen

export const getCurrentEvent = ({ navigation }: RootState) => navigation.flow.event

export const getParameters = ({ navigation }: RootState) => navigation.flow.parameters ?? noParameters

export const getBegunFlows = ({ navigation }: RootState) => navigation.begun

/** The running journey was begun from within another, whose screens still lie below. */
export const isWithinFlow = ({ navigation }: RootState) => navigation.interrupted.length > 0

/** The running journey has opened a screen by now. */
export const hasFlowScreen = ({ navigation }: RootState) => navigation.stacks.length > 0
