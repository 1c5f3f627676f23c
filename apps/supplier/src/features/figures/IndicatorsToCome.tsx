import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { Loading } from '../../ui/Loading';
import { TryAgain } from '../../ui/lists/listParts';

/** In place of indicators that are on their way or have failed; nothing where the period has none. */
export const IndicatorsToCome = observer(function IndicatorsToCome() {
  const { haveIndicatorsFailed, hasCurrentIndicators, fetchSelectedSurvey } = useStore('starLens');
  if (haveIndicatorsFailed) return <TryAgain height={240} onPress={fetchSelectedSurvey} />;
  if (hasCurrentIndicators) return null;
  return (
    <View style={styles.place}>
      <Loading />
    </View>
  );
});

const styles = StyleSheet.create({ place: { height: 240, alignItems: 'center', justifyContent: 'center' } });
