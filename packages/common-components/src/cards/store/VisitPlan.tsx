/*
 * Draws a visit plan as two rows: the targets joined into one text, and the actions below one
 * another, with the colour of their status. An editable plan also gets an edit button, which hands
 * the plan back to the caller. Nothing is kept in state, so what shows follows from the props
 * alone.
 */
import { entriesOf, isEmpty } from '../../common/commonUtils';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { VisitPlanRecord } from './storeTypes';

interface Props<Plan> {
  plan?: Plan | null;
  /**
   * Gets the very object that was passed as plan, so the caller's own fields come back with it.
   */
  onPlanPress?: (plan: Plan) => void;
}

/** The targets of a visit, and what has been done for them. */
export function VisitPlan<Plan extends VisitPlanRecord>({ plan, onPlanPress }: Props<Plan>) {
  if (!plan) return null;
  // A target without a tag stands alone, without the colon: 新品 with 铺货 3 种, then 回款 without a tag,
  // give "新品：铺货 3 种" and "回款" on the next line.
  const targets = entriesOf(plan.plan_target).map(({ tag, target }) =>
    isEmpty(tag) ? (target ?? '') : `${tag}：${target ?? ''}`,
  );
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.label}>计划目标：</Text>
        <Text style={[styles.text, { flex: 1, marginLeft: 4 }]}>{targets.join('\n')}</Text>
        {plan.editable ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="修改计划"
            hitSlop={{ top: 10, right: 10, bottom: 10, left: 20 }}
            style={{ marginLeft: 30 }}
            onPress={() => onPlanPress?.(plan)}
          >
            <CommonIcon name="ic_edit" size={15} color="$text_color_sub" />
          </TouchableOpacity>
        ) : null}
      </View>
      <View style={[styles.row, { marginTop: 4 }]}>
        <Text style={styles.label}>达成动作：</Text>
        <View style={{ flex: 1 }}>
          {entriesOf(plan.complete_actions).map(
            ({ action_desc, action_status, action_status_name }, index) => {
              // The status may come as a number or as text, and Number makes 3 and "3" equal. A
              // missing status never equals 3, so it takes the error colour.
              const color = Number(action_status) === 3 ? '$crm_up_color' : '$error_color';
              return (
                <View key={index} style={[styles.row, index > 0 && { marginTop: 4 }]}>
                  <Text style={[styles.text, { flexShrink: 1, marginLeft: 4 }]}>{action_desc}</Text>
                  <Text style={[styles.text, { marginLeft: 4, color }]}>{action_status_name}</Text>
                </View>
              );
            },
          )}
        </View>
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  box: {
    marginTop: 8,
    marginHorizontal: 12,
    padding: 8,
    borderRadius: 5,
    backgroundColor: '$crm_content_bg_color',
  },
  row: { flexDirection: 'row' },
  label: { color: '$text_color_secondary', fontSize: '$font_size_hint' },
  text: { color: '$text_color_sub', fontSize: '$font_size_hint' },
});
