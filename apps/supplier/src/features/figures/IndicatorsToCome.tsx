import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { Loading } from '../../ui/Loading';
import { LoadingBody, TryAgain } from '../../ui/lists/listParts';
import { blocks } from '../../ui/theme/blocks';

const height = 240;

/** In place of indicators, until they come or fail. */
export const IndicatorsToCome = observer(function IndicatorsToCome() {
  const { requests, hasCurrentIndicators, fetchSelectedSurvey } = useStore('starLens');
  if (requests.hasFailed('indicators')) return <TryAgain height={height} onPress={fetchSelectedSurvey} />;
  return hasCurrentIndicators ? <Text style={styles.none}>暂无数据</Text> : <LoadingBody height={height} />;
});

/** Over the places of the former figures, until those of another city or period come. */
export const FiguresToCome = observer(function FiguresToCome() {
  const { hasCurrentIndicators } = useStore('starLens');
  return hasCurrentIndicators ? null : (
    <View pointerEvents="none" style={styles.over}>
      <Loading />
    </View>
  );
});

const styles = StyleSheet.create({
  none: { ...blocks.grey, lineHeight: 44, textAlign: 'center' },
  over: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
