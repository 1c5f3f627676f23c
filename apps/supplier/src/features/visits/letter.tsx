/*
 * Supplies two modal texts, a commitment to agree to or refuse and a list of advice that can only
 * be acknowledged. Both are arrays of paragraphs, drawn as one `Text` per entry in the same
 * paragraph style. Nothing is stored here and no screen is opened or closed: a press on either
 * button of the commitment just runs the caller's callback.
 */
import { appTheme } from '@zv/app-theme';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { showModal } from '../../ui/overlays/showModal';

/**
 * Each paragraph is also its own React key, so no two may be equal.
 */
const letter = [
  '致：泽沃供应链管理有限公司',
  '一、我司人员在拜访贵司平台商户时知悉的商户名称、地址、联系方式、采购品类、价格及交易数据，均属贵司的保密信息。我司承诺仅为完成拜访任务使用，不复制、不留存、不向任何第三方披露。',
  '二、我司承诺不以任何方式引导、劝诱贵司平台商户离开平台交易，不与其私下达成交易，也不向其推荐其他采购渠道。',
  '三、我司将约束参与拜访的全部人员遵守本承诺，其行为视为我司行为。',
  '四、我司如违反本承诺，愿按每次人民币伍万元向贵司支付违约金；违约金不足以弥补贵司损失的，我司另行赔偿。',
  '五、本承诺自我司点击“同意”之日起生效，拜访合作终止后两年内继续有效。',
];

/**
 * `as const` keeps values such as 'center' as literal types instead of plain strings.
 */
const letterStyle = {
  styles: {
    header: { fontSize: 16, color: appTheme.$color_text_base, textAlign: 'center', paddingTop: 12 },
    body: { paddingHorizontal: 6 },
    innerContainer: { borderRadius: 12, width: 285 },
  },
} as const;

interface Answers {
  onRefuse: () => void;
  onAgree: () => void;
}

/** Before the first visit, the user must promise to keep the merchants' data confidential. */
export const askForCommitment = ({ onRefuse, onAgree }: Answers) =>
  showModal({
    title: '供应商承诺书',
    content: (
      <ScrollView style={styles.letter} contentContainerStyle={styles.letterContent}>
        {letter.map(paragraph => (
          <Text key={paragraph} style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
      </ScrollView>
    ),
    modalStyle: letterStyle,
    btns: [
      { text: '取消', onPress: onRefuse },
      { text: '同意', active: true, onPress: onAgree },
    ],
  });

const advice = [
  '1.拜访商户时，请查看商户的属性，针对性介绍商品，提升销售概率。',
  '2.拜访商户前，请根据商户地址，规划好出行路线，注意出行安全。',
  '3.请严格遵守承诺书内容；如造成经济损失、社会不良影响、违法行为等，自行承担法律相应法律责任。',
];

export const showHelp = () =>
  showModal({
    title: '温馨提示',
    content: (
      <View style={styles.advice}>
        {advice.map(line => (
          <Text key={line} style={styles.paragraph}>
            {line}
          </Text>
        ))}
      </View>
    ),
    btns: [{ text: '我知道了', active: true }],
  });

/**
 * The fixed height makes the long letter scroll instead of stretching the modal.
 */
const styles = StyleSheet.create({
  letter: { height: 250 },
  letterContent: { gap: 10, padding: 20 },
  advice: { gap: 8, paddingBottom: 20 },
  paragraph: { fontSize: 14, lineHeight: 17, textAlign: 'left', color: appTheme.$color_text_third },
});
