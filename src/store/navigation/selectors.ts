import type { RootState } from '../types'
import type { FlowParameters } from './parameters'

const noParameters: FlowParameters = {}

export const getCurrentFlow = ({ navigation }: RootState) => navigation.flow.name

export const getCurrentScreen = ({ navigation }: RootState) => navigation.flow.screen

export const getCurrentEvent = ({ navigation }: RootState) => navigation.flow.event

export const getParameters = ({ navigation }: RootState) => navigation.flow.parameters ?? noParameters
