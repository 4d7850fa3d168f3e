import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { InputField } from '@/fields'
import { useAppDispatch, useAppSelector, useIO, useRefreshing } from '@/hooks'
import { FeatureActions, fetchFeaturesIO, getLocalFeatures } from '@/store'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout, RefreshControl } from '@/ui'
import { FlagList } from './FlagList'
import { readFlags } from './readFlags'

const { margin } = Metrics

const styles = StyleSheet.create({ content: { gap: margin, padding: margin } })

/** Switches features on for this device alone. */
export const LocalFeaturesScreen = () => {
  const dispatch = useAppDispatch()
  const { runLoad } = useIO()
  const remote = useAppSelector((state) => state.features.items)
  const local = useAppSelector(getLocalFeatures)
  const [text, setText] = useState(() => Object.keys(local).join(', '))
  const { isRefreshing, handleRefresh } = useRefreshing((how) => runLoad(fetchFeaturesIO, undefined, how))
  return (
    <Layout keyboard>
      <Content
        scrollable
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
        style={styles.content}
      >
        <FlagList title="Enabled remote features" flags={remote} />
        <FlagList title="Enabled local features" flags={local} />
        <InputField
          label="Features"
          multiline
          textAlignVertical="top"
          autoCapitalize="none"
          autoCorrect={false}
          value={text}
          onChangeText={setText}
        />
      </Content>
      <Footer>
        <Button
          title="Save"
          block
          onPress={() => dispatch(FeatureActions.setLocalFeatures({ features: readFlags(text) }))}
        />
      </Footer>
    </Layout>
  )
}
