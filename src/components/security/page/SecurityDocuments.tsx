/*
 * Lists the documents of an ETF under a heading, one row each. A press hands the document and the
 * security's id to `openDocument`, which asks the device to open the link and sends a message to
 * the crash reporter if that does not succeed.
 */
import { StyleSheet, View } from 'react-native'
import type { Security } from '@/api'
import { crash, links } from '@/device'
import { Metrics, useTheme } from '@/theme'
import { Heading } from '../../../ui/Heading'
import { Icon } from '../../../ui/Icon'
import { ListItem } from '../../listItem/ListItem'

type Document = NonNullable<Security['documents']>[number]

// The rows reach from edge to edge.
const styles = StyleSheet.create({ row: { marginHorizontal: -Metrics.margin } })

/** The platform writes "#N/A" for a document that it has lost. */
const openDocument = async ({ title, uri }: Document, securityId: number) => {
  // The marker is tested first, so `openURL` is never called with it. Both a lost document and a
  // falsy answer from `openURL` go on to the report.
  if (uri !== '#N/A' && (await links.openURL(uri))) return
  crash.captureMessage(`Unable to open security document (${title}, ${securityId})`, {
    fingerprint: ['openURL', 'document'],
  })
}

export const SecurityDocuments = ({ security }: { security?: Security }) => {
  const { contentOnBackgroundAdditional } = useTheme().theme.colors
  // Covers a missing security, a missing list and an empty one.
  if (!security?.documents?.length) return null
  const { id, documents } = security
  return (
    <View>
      <Heading>Key information</Heading>
      {documents.map((document, index) => (
        <ListItem
          key={`${document.title} ${document.uri}`}
          title={document.title}
          leftPart={<Icon size={16} source="document" tintColor={contentOnBackgroundAdditional} />}
          isLast={index === documents.length - 1}
          onPress={() => openDocument(document, id)}
          style={styles.row}
        />
      ))}
    </View>
  )
}
