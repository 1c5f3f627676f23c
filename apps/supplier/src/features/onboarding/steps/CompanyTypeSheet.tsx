/*
 * Offers the company types as a sheet of cards, of which one can be ticked. It keeps no state: the
 * owner passes the visibility, the request for the types and the chosen id, and gets the tapped
 * option back. The request goes whole to `Answered`, which calls back with the list once there is
 * one.
 */
import { appTheme } from '@zv/app-theme';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Answered } from '../../../ui/Answered';
import { EmptyView } from '../../../ui/EmptyView';
import { TitledSheet } from '../../../ui/overlays/ChoiceSheet';
import type { Asked } from '../../../ui/useAnswer';
import type { CompanyTypeOption } from '../api';
import { TickMark } from '../TickMark';

interface Props {
  visible: boolean;
  types: Asked<CompanyTypeOption[]>;
  /**
   * Undefined before the first choice; no card is ticked then.
   */
  chosen?: number;
  /**
   * Choosing does not close the sheet. The owner has to set `visible` to false in its handler, as
   * it does for `onClose`.
   */
  onChoose: (type: CompanyTypeOption) => void;
  onClose: () => void;
}

/**
 * An empty list is a proper answer and gets its own view; otherwise the sheet would open with
 * nothing under its title.
 */
export const CompanyTypeSheet = ({ visible, types, chosen, onChoose, onClose }: Props) => (
  <TitledSheet visible={visible} title="公司类型" onClose={onClose}>
    <View style={styles.list}>
      <Answered asked={types}>
        {options =>
          options.length === 0 ? (
            <EmptyView />
          ) : (
            options.map(option => {
              // Compared by id, so the tick survives a reload that brings new option objects.
              const isChosen = option.id === chosen;
              return (
                <Pressable
                  key={option.id}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  style={({ pressed }) => [styles.card, isChosen && styles.chosen, pressed && styles.pressed]}
                  onPress={() => onChoose(option)}
                >
                  <TickMark isTicked={isChosen} />
                  <View style={styles.texts}>
                    <Text style={styles.name}>{option.value}</Text>
                    {option.desc ? <Text style={styles.about}>{option.desc}</Text> : null}
                  </View>
                </Pressable>
              );
            })
          )
        }
      </Answered>
    </View>
  </TitledSheet>
);

/**
 * `chosen` changes the colour of the border and not its width, so a card keeps its size when it is
 * ticked.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 10, paddingHorizontal: 15, paddingBottom: 15 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    padding: 12,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 8,
  },
  chosen: { borderColor: appTheme.$global_base },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 15, lineHeight: 21, color: appTheme.$color_text_base },
  about: { fontSize: 13, lineHeight: 18, color: appTheme.$color_text_third },
});
