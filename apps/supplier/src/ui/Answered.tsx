import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from './Loading';
import { TryAgain } from './lists/listParts';
import type { Asked } from './useAnswer';

interface Props<Answer> {
  asked: Asked<Answer>;
  children: (answer: Answer) => ReactNode;
}

/** What a screen has asked for: drawn when it is there, and until then that it is on its way or has failed. */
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
