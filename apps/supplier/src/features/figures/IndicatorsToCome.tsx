import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { TryAgain } from '../../ui/lists/listParts';
import { blocks } from '../../ui/theme/blocks';

const height = 240;

/** In place of indicators: the dashboard's indicator turns over it until they come or fail. */
export const IndicatorsToCome = observer(function IndicatorsToCome() {
  const { requests, hasCurrentIndicators, fetchSelectedSurvey } = useStore('starLens');
  if (requests.hasFailed('indicators')) return <TryAgain height={height} onPress={fetchSelectedSurvey} />;
  return hasCurrentIndicators ? <Text style={styles.none}>暂无数据</Text> : <View style={{ height }} />;
});

const styles = StyleSheet.create({ none: { ...blocks.grey, lineHeight: 44, textAlign: 'center' } });
