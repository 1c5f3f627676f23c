/*
 * Presents the steps, conditions and documents of an application in a scrolling page, with the
 * agreement and the sign-up button fixed below. `agreed` decides what the button does, and is set
 * by the checkbox or by the result of the agreement page. A tap runs `signUp`, which either shows
 * a toast or starts `apply`; that signs the user in and, if a phone number comes back, opens
 * `BasicMessage` with it.
 */
import { appTheme } from '@zv/app-theme';
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { Toast } from '@zv/legacy-kit';
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tracking } from '../../../core/usage/tracking';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { useGuarded } from '../../../ui/useSubmit';
import { sampleSize } from '../documents/drawing';
import { MainButton } from '../MainButton';
import { signIn } from '../signIn';
import { stepParams } from '../stepParams';
import { TickMark } from '../TickMark';
import { Banner, Companies, Stages } from './pictures';
import { conditions, documents } from './texts';

/** Where a company learns what it needs to become a supplier, and signs in to apply. */
export function Entry({ ref, history }: ScreenProps) {
  // Lives in the page only, so the user must agree again whenever the page is mounted anew.
  const [agreed, setAgreed] = useState(false);
  // The result replaces the tick as it is, so `{ agreed: false }` would clear one set by hand.
  useLifeCycle(ref, {
    componentReceiveResult: (result: { agreed: boolean }) => setAgreed(result.agreed),
  });

  // Nobody awaits this, so it deals with a failed or cancelled login itself: the rejection becomes
  // `undefined` and ends at the phone check.
  async function apply() {
    // Without a passport the page stays as it is.
    const passport = await signIn().catch(() => undefined);
    // Covers both a failed login and a passport without a phone number, which the next page is
    // given as `passportPhone`.
    if (!passport?.phone) return;
    // Waits until the host's login page has closed.
    setTimeout(
      () => history.push('BasicMessage', { passportPhone: passport.phone, ...stepParams }, 'SupplierNew'),
      0,
    );
  }

  const [signUp] = useGuarded(async () => {
    // Counts the tap before the agreement is checked, so taps without the tick are counted too.
    tracking.click('n.4182.8470.0');
    // Isn't awaited, since some hosts don't answer when the user closes the login.
    if (agreed) void apply();
    else Toast.show('请同意协议后继续', undefined, false);
  });

  // The agreement and the button stand outside the `ScrollView`, so they stay in view while the
  // rest scrolls. Conditions, document titles and requirement lines serve as their own keys, so no
  // text may occur twice within its list.
  return (
    <View style={styles.page}>
      <ZVHeader title="报名入驻" onPressLeft={() => history.goBack()} />
      <ScrollView>
        <View style={styles.banner}>
          <Banner />
          <Text style={styles.bannerText}>成为泽沃供应商</Text>
        </View>
        <Section title="01 入驻流程">
          <View style={styles.stages}>
            <Stages />
          </View>
        </Section>
        <Section title="02 入驻条件">
          {conditions.map((condition, at) => (
            <View key={condition} style={styles.condition}>
              <Text style={styles.number}>{at + 1}</Text>
              <Text style={[styles.text, styles.rest]}>{condition}</Text>
            </View>
          ))}
        </Section>
        <Section title="03 证件要求">
          <Text style={[styles.text, styles.centred]}>入驻前请准备好以下图片资料</Text>
          {documents.map(({ title, lines, sample }) => (
            <View key={title} style={styles.document}>
              <View style={styles.rest}>
                <Text style={styles.documentTitle}>{title}</Text>
                {lines.map(line => (
                  <Text key={line} style={styles.requirement}>
                    {line}
                  </Text>
                ))}
              </View>
              <View style={styles.sample}>{sample}</View>
            </View>
          ))}
        </Section>
        <Section title="04 入驻名企" isGrey>
          <View style={styles.companies}>
            <Companies />
          </View>
        </Section>
      </ScrollView>
      <View style={styles.agreement}>
        <Pressable
          accessibilityRole="checkbox"
          accessibilityState={{ checked: agreed }}
          style={styles.tick}
          onPress={() => setAgreed(!agreed)}
        >
          <TickMark isTicked={agreed} size={18} />
          <Text style={styles.text}> 我已阅读并同意</Text>
        </Pressable>
        <Pressable
          accessibilityRole="link"
          style={styles.agreementLink}
          onPress={() => history.push('EntryAgreement')}
        >
          <Text style={[styles.text, styles.link]}>《泽沃入驻协议》</Text>
        </Pressable>
      </View>
      <MainButton title="报名入驻" onPress={signUp} />
    </View>
  );
}

interface SectionProps {
  title: string;
  isGrey?: boolean;
  children: ReactNode;
}

/**
 * `Entry` uses this and `styles` although both are declared below it. That works because it reads
 * them only when it renders, after the module has loaded.
 */
const Section = ({ title, isGrey, children }: SectionProps) => (
  <View style={[styles.section, isGrey && styles.grey]}>
    <View style={styles.sectionHead}>
      <View style={styles.bar} />
      <Text style={styles.sectionTitle} accessibilityRole="header">
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const { $global_base, $color_text_base, $color_text_secondary, $color_text_third } = appTheme;

/**
 * A sample box is 122 wide and takes the drawing's proportions: 122 × 154 / 260 gives a height of
 * about 72. The bar is drawn before the section's title and so lies under it; as the head is only
 * as wide as its title, the bar reaches 4 beyond the text on either side.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  banner: { width: '100%', aspectRatio: 375 / 150, justifyContent: 'center' },
  bannerText: { position: 'absolute', left: 24, fontSize: 24, fontWeight: '600', color: '#FFFFFF' },
  section: { gap: 12, paddingHorizontal: 15, paddingVertical: 20 },
  grey: { backgroundColor: '#F5F6F7' },
  sectionHead: { alignSelf: 'center', marginBottom: 4 },
  bar: { position: 'absolute', left: -4, right: -4, bottom: 0, height: 11, backgroundColor: '#FFE1C2' },
  sectionTitle: { fontSize: 18, lineHeight: 25, fontWeight: '600', color: $color_text_base },
  stages: { flexDirection: 'row' },
  condition: { flexDirection: 'row', gap: 8 },
  number: { width: 14, fontSize: 14, lineHeight: 21, fontWeight: '600', color: $global_base },
  rest: { flex: 1 },
  text: { fontSize: 14, lineHeight: 21, color: $color_text_secondary },
  centred: { textAlign: 'center' },
  document: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  documentTitle: {
    marginBottom: 4,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: '600',
    color: $color_text_base,
  },
  requirement: { fontSize: 12, lineHeight: 18, color: $color_text_third },
  sample: { width: 122, aspectRatio: sampleSize.width / sampleSize.height },
  companies: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  agreement: {
    flexDirection: 'row',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E5E5E5',
  },
  tick: { height: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  agreementLink: { height: 44, justifyContent: 'center', paddingRight: 12 },
  link: { color: $global_base },
});
