/*
 * Shows a modal with supplier accounts grouped by company and runs the login for the one tapped.
 * The owner opens it through the ref with the groups to list and supplies login. While a login
 * runs, the tapped account shows a spinner. Success doesn't close the modal: the owner has to call
 * closeModal, and a failed login leaves it open for another choice.
 */
import { ModalView } from '@zv/legacy-kit';
import { Resting } from '@zv/phone';
import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle, useState } from 'react';
import {
  ActivityIndicator,
  Platform,
  Pressable,
  ScrollView,
  StatusBar,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { tellFailure } from '../../core/server/telling';
import { useStore } from '../../core/session/useStore';
import { EmptyView } from '../../ui/EmptyView';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { color } from '../../ui/theme/color';
import type { SupplierChoice, SupplierGroup } from './api';

/**
 * The owner steers the modal through this handle, as visibility is internal state and not a prop.
 */
export interface SupplierChoiceHandle {
  /**
   * Replaces the groups of an earlier opening. An empty array still opens the modal, with a text
   * in place of the accounts.
   */
  showModal(groups: SupplierGroup[]): void;
  /** Called once the login to the chosen account has succeeded. */
  closeModal(): void;
}

interface Props {
  ref?: Ref<SupplierChoiceHandle>;
  title?: string;
  /**
   * Should reject on failure, since a rejection is what makes the modal tell the user.
   */
  login: (supplierId: number) => Promise<unknown>;
  /** Called when the user closes it without a choice. */
  onDissmiss?: () => void;
}

/** All supplier accounts of the passport, by company, to sign in to or to switch to. */
export const SupplierSwitchModal = observer(function SupplierSwitchModal(props: Props) {
  const { ref, title = '城市切换', login, onDissmiss } = props;
  // Read inside an observer, so the mark for the current account follows a change of the session.
  const { userInfo } = useStore('userInfo');
  // Sizes the accounts three to a row. At a width of 375 each gets 375 / 3 - 20 = 105, and three
  // with two gaps of 12 take 339 of the 345 left between the paddings.
  const { width } = useWindowDimensions();
  const [groups, setGroups] = useState<SupplierGroup[]>([]);
  const [visible, setVisible] = useState(false);
  /** The account tapped last, while its login is running. */
  const [chosen, setChosen] = useState<SupplierChoice>();

  // Used by the owner as well as by dismiss, so it must not call onDissmiss: a close after a
  // successful login isn't a departure without a choice. Clearing chosen keeps an old spinner from
  // showing at the next opening.
  function closeModal() {
    setVisible(false);
    setChosen(undefined);
  }
  // Both the cross and the modal's own onClose end here.
  function dismiss() {
    closeModal();
    onDissmiss?.();
  }
  useImperativeHandle(ref, () => ({
    showModal(next) {
      setGroups(next);
      setVisible(true);
    },
    closeModal,
  }));

  // The catch turns a failed login into a message, so the last line runs either way and the
  // spinner goes.
  async function choose(account: SupplierChoice) {
    // Ignores a second tap on the account whose login is running. Comparing by identity works
    // because chosen is one of the objects in groups.
    if (account === chosen) return;
    setChosen(account);
    // The user has been told of a refusal and may choose again.
    await login(account.fSupplier).catch(failure => tellFailure(failure, { awaits: true }));
    setChosen(undefined);
  }

  // Both ids must match, since one supplier id may be listed for several cities; the key of each
  // account joins the two for the same reason. String makes 12 and '12' equal.
  const isCurrent = ({ fSupplier, fCity }: SupplierChoice) =>
    String(userInfo.id) === String(fSupplier) && String(userInfo.cityId) === String(fCity);

  return (
    <ModalView visible={visible} animationType="none" onClose={dismiss} style={styles.page}>
      <ZVHeader title={title} left={<CloseMark onPress={dismiss} />} style={styles.header} />
      <ScrollView style={styles.ground} contentContainerStyle={styles.list}>
        {groups.length === 0 ? <EmptyView text="该账号下暂无供应商" style={styles.empty} /> : null}
        <Resting after={groups}>
          {groups.map((group, at) => (
            <View key={at}>
              <Text style={styles.heading}>{group.name}</Text>
              <View style={styles.accounts}>
                {group.supList.map(account => (
                  <Pressable
                    key={`${account.fSupplier} ${account.fCity}`}
                    accessibilityRole="button"
                    accessibilityState={{ selected: isCurrent(account), busy: account === chosen }}
                    style={[styles.account, { width: width / 3 - 20 }]}
                    onPress={() => void choose(account)}
                  >
                    {account === chosen ? (
                      <ActivityIndicator color={color.theme} style={styles.mark} />
                    ) : isCurrent(account) ? (
                      <PlaceMark />
                    ) : null}
                    <Text style={styles.city} numberOfLines={1}>
                      {account.cityStr}
                    </Text>
                  </Pressable>
                ))}
              </View>
            </View>
          ))}
        </Resting>
      </ScrollView>
    </ModalView>
  );
});

/**
 * The drawing is only 18 wide and high, so hitSlop widens the area that takes a press by 16 on
 * each side.
 */
const CloseMark = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel="关闭" hitSlop={16} onPress={onPress}>
    <Svg width={18} height={18} viewBox="0 0 18 18">
      <Path d="M3 3l12 12M15 3L3 15" stroke={color.fontColor} strokeWidth={1.6} strokeLinecap="round" />
    </Svg>
  </Pressable>
);

/**
 * Gives way to the spinner when the current account itself is tapped.
 */
const PlaceMark = () => (
  <Svg width={12} height={14} viewBox="0 0 12 14" style={styles.mark}>
    <Path
      d="M6 0a6 6 0 0 0-6 6c0 4 6 8 6 8s6-4 6-8a6 6 0 0 0-6-6zm0 8.2A2.2 2.2 0 1 1 6 3.8a2.2 2.2 0 0 1 0 4.4z"
      fill={color.theme}
    />
  </Svg>
);

/**
 * The city may shrink and is cut to one line, so a long name doesn't push the mark out of the
 * fixed width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  // It draws behind Android's status bar, for which the header leaves no room.
  header: Platform.OS === 'android' ? { paddingTop: StatusBar.currentHeight } : {},
  ground: { flex: 1, backgroundColor: color.background },
  list: { padding: 15, paddingBottom: 40 },
  heading: { fontSize: 15, fontWeight: '500', color: color.fontColor, marginTop: 12, marginBottom: 10 },
  accounts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  account: {
    height: 40,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
  empty: { paddingTop: 120 },
  mark: { marginRight: 4 },
  city: { fontSize: 14, color: color.fontColor, flexShrink: 1 },
});
