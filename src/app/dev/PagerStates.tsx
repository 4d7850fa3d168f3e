/*
 * Walks through four named steps with a Pager inside a frame of fixed height. The hook owns the
 * position: paging is spread into the Pager, while the step text and the buttons use the index,
 * flags and moves that come from the same call. Whether swiping is allowed is separate state and
 * doesn't affect the buttons.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Input, Pager, usePager } from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

const styles = StyleSheet.create({ frame: { height: Metrics.grid * 60 } })

const steps = ['Name', 'Address', 'Bank', 'Terms']

export const PagerStates = () => {
  // The index counts from 0, so the text adds 1. Continue on every page looks at isLast, which
  // belongs to the current step and not to the page the button is on.
  const { paging, index, isFirst, isLast, goNext, goBack } = usePager(steps)
  const [swipeable, setSwipeable] = useState(true)
  return (
    <Group title="Pages come with Continue; those that exist can be swiped">
      <Typography>{`Step ${index + 1} of ${steps.length}`}</Typography>
      <View style={styles.frame}>
        <Pager
          {...paging}
          testID="pager"
          swipeable={swipeable}
          renderPage={(name) => (
            <>
              <Content scrollable>
                <Typography size={24}>{name}</Typography>
                <Input accessibilityLabel={name} />
              </Content>
              <Footer>
                <Button title="Continue" block disabled={isLast} onPress={goNext} />
              </Footer>
            </>
          )}
        />
      </View>
      <Row>
        <Button title="Previous" type="outline" size="small" disabled={isFirst} onPress={goBack} />
        <Button
          title={swipeable ? 'Swiping is on' : 'Swiping is off'}
          type="outline"
          size="small"
          onPress={() => setSwipeable(!swipeable)}
        />
      </Row>
    </Group>
  )
}
