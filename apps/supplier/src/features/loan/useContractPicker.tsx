/*
 * Lets a page switch between loan contracts. One answer feeds both `onContracts`, which is told
 * when it arrives, and the rows of the picker. The hook doesn't remember the choice: a tap closes
 * the picker and hands the number to `onChoose`, and the caller has to render `picker` itself.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { listOf } from '../../core/server/records';
import { EntryBox } from '../../ui/overlays/EntryBox';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { fetchContracts, type LoanContract } from './api';

interface Options {
  onChoose: (contractNo: string) => void;
  /** Called when there is at least one contract. */
  onContracts?: (contracts: [LoanContract, ...LoanContract[]]) => void;
  /** Whether the page shows that the contracts failed to load. */
  showsFailure?: boolean;
}

/** The supplier's loan contracts: a button for the `NavBar`, and the picker that it opens. */
export function useContractPicker({ onChoose, onContracts, showsFailure }: Options) {
  const [isOpen, setOpen] = useState(false);
  const asked = useAnswer(fetchContracts, [], {
    showsFailure,
    onAnswer(contracts) {
      // Taking the first one apart proves to the compiler that the list isn't empty, which the
      // tuple type of `onContracts` demands.
      const [first, ...others] = listOf<LoanContract>(contracts);
      if (first) onContracts?.([first, ...others]);
    },
  });
  const contracts = listOf<LoanContract>(asked.answer);

  const picker = (
    <EntryBox visible={isOpen} title="请选择历史账单" onClose={() => setOpen(false)}>
      <ScrollView style={styles.contracts} bounces={false}>
        {contracts.map(({ contractNo }, at) => (
          <Pressable
            key={contractNo}
            accessibilityRole="button"
            style={({ pressed }) => [styles.contract, at > 0 && blocks.ruleAbove, pressed && blocks.pressed]}
            onPress={() => {
              setOpen(false);
              onChoose(contractNo);
            }}
          >
            <Text style={blocks.text}>{contractNo}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </EntryBox>
  );
  // This is `false`, not an object, while there are no contracts, be it that they are loading,
  // failed or don't exist. Callers have to allow for that.
  const right = contracts.length > 0 && {
    rightTitle: '历史对账单',
    onRightPress: () => setOpen(!isOpen),
  };
  return { asked, picker, right };
}

const styles = StyleSheet.create({
  contracts: { maxHeight: 300 },
  contract: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
