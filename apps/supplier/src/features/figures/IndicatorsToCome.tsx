import { observer } from 'mobx-react-lite';
import { useStore } from '../../core/session/useStore';
import { LoadingBody, TryAgain } from '../../ui/lists/listParts';

/** In place of indicators that are on their way or have failed; nothing where the period has none. */
export const IndicatorsToCome = observer(function IndicatorsToCome() {
  const { requests, hasCurrentIndicators, fetchSelectedSurvey } = useStore('starLens');
  if (requests.hasFailed('indicators')) return <TryAgain height={240} onPress={fetchSelectedSurvey} />;
  return hasCurrentIndicators ? null : <LoadingBody height={240} />;
});
