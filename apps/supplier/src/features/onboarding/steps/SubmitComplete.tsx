/*
 * Confirms that the application was sent and, if a usable phone number came with the route, shows
 * where the result will be texted. The header arrow, the back key and the button share one way
 * out, which quits instead of going back through the steps.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { ThemedButton } from '../../../ui/ThemedButton';

/**
 * Hides the fourth to seventh characters: "13900001234" becomes "139****1234". The caller must
 * make sure that the text has more than seven characters, or nothing would follow the stars.
 */
const masked = (phone: string) => `${phone.slice(0, 3)}****${phone.slice(7, 11)}`;

/**
 * Adds this screen's parameters to the host's own interface, which lets
 * ScreenProps<'SubmitComplete'> type params.
 */
declare module '@zv/host' {
  interface ScreenParams {
    SubmitComplete: { passportPhone?: string };
  }
}

/** The application has been sent. The platform answers with a text message. */
export function SubmitComplete({ history, params }: ScreenProps<'SubmitComplete'>) {
  // A missing number becomes a blank text, whose length of 0 hides the sentence about the text
  // message below.
  const phone = params.passportPhone ?? '';
  const leave = () => history.quit();
  // The pages below hold the emptied application, so the back key must not lead there.
  useEffect(() => history.setPreventBack(true, leave), []);
  return (
    <View style={styles.page}>
      <SCMHeader title="申请完成" onPressLeft={leave} />
      <View style={styles.column}>
        <Svg width={150} height={130} viewBox="0 0 150 130">
          <Circle cx={75} cy={66} r={60} fill="#E8F4FF" />
          <Rect x={46} y={22} width={58} height={76} rx={6} fill="#FFFFFF" stroke="#A9D3F7" strokeWidth={2} />
          <Path d="M58 42h34M58 55h34M58 68h20" stroke="#A9D3F7" strokeWidth={4} strokeLinecap="round" />
          <Circle cx={102} cy={92} r={19} fill={appTheme.$global_base} />
          <Path
            d="m93 92.500 6.500 6.500 12-13"
            fill="none"
            stroke="#FFFFFF"
            strokeWidth={3.5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
        <Text style={styles.title}>恭喜您提交成功</Text>
        {phone.length > 7 ? (
          <Text style={styles.notice}>
            审核结果会以<Text style={styles.important}>短信通知</Text>({masked(phone)})
          </Text>
        ) : null}
        <ThemedButton type="primary" size="large" style={styles.button} onPress={leave}>
          确定
        </ThemedButton>
      </View>
    </View>
  );
}

/**
 * The column centres its children, so the button needs alignSelf "stretch" to fill the width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  column: { alignItems: 'center', paddingTop: 48, paddingHorizontal: 30 },
  title: {
    marginTop: 20,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    color: appTheme.$color_text_base,
  },
  notice: { marginTop: 10, fontSize: 14, lineHeight: 20, color: appTheme.$color_text_third },
  important: { color: appTheme.$global_base },
  button: { alignSelf: 'stretch', marginTop: 40 },
});
