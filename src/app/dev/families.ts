import type { ComponentType } from 'react'
import { BannerStates } from './BannerStates'
import { ButtonStates } from './ButtonStates'
import { CardStates } from './CardStates'
import { ChartStates } from './ChartStates'
import { ChoiceStates } from './ChoiceStates'
import { DialogStates } from './DialogStates'
import { FieldStates } from './FieldStates'
import { FigureStates } from './FigureStates'
import { HeaderStates } from './HeaderStates'
import { PagerStates } from './PagerStates'
import { PhotoStates } from './PhotoStates'
import { PictureStates } from './PictureStates'
import { ProjectionStates } from './ProjectionStates'
import { RowStates } from './RowStates'
import { ScreenStates } from './ScreenStates'
import { SheetStates } from './SheetStates'
import { TextStates } from './TextStates'

/** A family of components each, under the name that the page's address gives: /dev?show=Fields */
export const families: Record<string, ComponentType> = {
  Buttons: ButtonStates,
  Choices: ChoiceStates,
  Fields: FieldStates,
  Texts: TextStates,
  Headers: HeaderStates,
  Rows: RowStates,
  Sheets: SheetStates,
  Pager: PagerStates,
  Photos: PhotoStates,
  Dialogs: DialogStates,
  Figures: FigureStates,
  Cards: CardStates,
  Banners: BannerStates,
  Charts: ChartStates,
  Projections: ProjectionStates,
  Pictures: PictureStates,
  Screens: ScreenStates,
}
