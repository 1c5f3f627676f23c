import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { Loading } from '../../ui/Loading';
import { LoadingBody, TryAgain } from '../../ui/lists/listParts';
import { blocks } from '../../ui/theme/blocks';

const height = 240;

/** Shown instead of the indicators: a spinner, a button to try again, or 暂无数据. */
export const IndicatorsToCome = observer(function IndicatorsToCome() {
  const { requests, hasCurrentIndicators, fetchSelectedSurvey } = useStore('starLens');
  if (requests.hasFailed('indicators')) return <TryAgain height={height} onPress={fetchSelectedSurvey} />;
  return hasCurrentIndicators ? <Text style={styles.none}>暂无数据</Text> : <LoadingBody height={height} />;
});

/** A loading sign over the grid while the figures of another city or period load. */
export const FiguresToCome = observer(function FiguresToCome() {
  const { hasCurrentIndicators } = useStore('starLens');
  return hasCurrentIndicators ? null : (
    <View pointerEvents="none" style={styles.figures}>
      <View style={styles.sign}>
        <Loading />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  none: { ...blocks.grey, lineHeight: 44, textAlign: 'center' },
  figures: { position: 'absolute', top: 44, left: 0, right: 0, height: 72, justifyContent: 'center' },
  sign: { alignSelf: 'center', paddingHorizontal: 8, backgroundColor: '#FFFFFF' },
});
