import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Footer, UnorderedTypography } from '@/ui'

const proofs = [
  'Driving license',
  'Council tax bill',
  'Utility bill/statement',
  'Mortgage statement',
  'Tax correspondence',
]

const styles = StyleSheet.create({ page: { padding: Metrics.margin, gap: Metrics.margin } })

export const TypesOfProofSheet = ({ ref }: { ref: RefObject<BottomSheetHandle | null> }) => (
  <BottomSheet
    ref={ref}
    height="CONTENT_HEIGHT"
    headerProps={{ title: 'Types of proof' }}
    footer={
      <Footer>
        <Button title="OK" block onPress={() => ref.current?.dismiss()} />
      </Footer>
    }
  >
    <View style={styles.page}>
      <Typography>We can accept the following documents as proof of residential address:</Typography>
      <View>
        {proofs.map((proof) => (
          <UnorderedTypography key={proof} size={14}>
            {proof}
          </UnorderedTypography>
        ))}
      </View>
      <Typography>
        To be accepted, it must be a photograph or PDF of the original document and exactly match the name and
        address used when setting up your Brimvale account
      </Typography>
    </View>
  </BottomSheet>
)
