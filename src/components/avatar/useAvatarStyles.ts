/*
 * An avatar's look comes in two parts: themed base styles, taken through useStyleSheet, and three
 * fixed sizes made once, when the module loads. The base circle has no width or height, so it
 * needs one of the sizes beside it.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid } = Metrics

/**
 * Half the diameter as the radius gives a full circle: a diameter of grid * 10 has a radius of
 * grid * 5.
 */
const createSize = (diameter: number, icon: number) =>
  StyleSheet.create({
    circle: { width: diameter, height: diameter, borderRadius: diameter / 2 },
    icon: { width: icon, height: icon },
  })

const sizes = {
  smallAvatarStyles: createSize(grid * 10, grid * 6),
  bigAvatarStyles: createSize(grid * 25, grid * 9),
  iconAvatarStyles: createSize(grid * 4, grid * 2.4),
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    circle: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: colors.border,
    },
    initials: { color: colors.contentOnBackgroundAdditional, textTransform: 'uppercase' },
    picture: { width: '100%', height: '100%' },
  })

export const useAvatarStyles = () => ({ baseStyles: useStyleSheet(styleSheetCreator), ...sizes })
