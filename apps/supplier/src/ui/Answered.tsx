import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from './Loading';
import { TryAgain } from './lists/listParts';
import type { Asked } from './useAnswer';

interface Props<Answer> {
  asked: Asked<Answer>;
  children: (answer: Answer) => ReactNode;
}

/**
 * Shows the answer of a request. Until it comes there is a spinner, and after a failure a button to try
 * again.
 */
export function Answered<Answer>({ asked, children }: Props<Answer>) {
  if (asked.answer !== undefined) return children(asked.answer);
  return (
    <View style={styles.page}>
      {asked.isWaiting ? <Loading /> : <TryAgain height={180} words={asked.reason} onPress={asked.reload} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
