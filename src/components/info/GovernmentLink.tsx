import { browser } from '@/device'
import { TextLink } from '../../ui/TextLink'

/** A page of the government's site, inside a text. Without a title it shows the page's address. */
export const GovernmentLink = ({ path, title }: { path: string; title?: string }) => {
  const address = `https://www.gov.uk/${path}`
  return <TextLink onPress={() => browser.open(address)}>{title ?? address}</TextLink>
}
