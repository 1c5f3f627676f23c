import { type BrokenScreenProps, host } from '@zv/host';
import { type ReactNode, useEffect } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import { handleSessionExpired } from './core/session/handleSessionExpired';
import { ActionButton } from './ui/ActionButton';
import { EmptyView } from './ui/EmptyView';
import { blocks } from './ui/theme/blocks';
import { colors } from './ui/theme/colors';

interface Props {
  title?: string;
  advice?: string;
  retry: () => void;
  /** More buttons beside 重试. */
  children?: ReactNode;
}

/** Replaces a page that can't be shown. The default texts are for a page that crashed while rendering. */
export const BrokenPage = ({
  title = '页面出错了',
  advice = '请重试，仍有问题时请稍后再来',
  retry,
  children,
}: Props) => (
  <View style={styles.page}>
    {/* The crashed screen may have set white status bar icons for a dark header. */}
    <StatusBar barStyle="dark-content" />
    <EmptyView text="" />
    <Text style={blocks.title}>{title}</Text>
    <Text style={styles.advice}>{advice}</Text>
    <View style={styles.steps}>
      {children}
      <ActionButton title="重试" onPress={retry} />
    </View>
  </View>
);

/** The router shows it for a screen that crashed. The lowest screen can't go back, only to the login. */
export function BrokenScreen({ retry, history, isLowest }: BrokenScreenProps) {
  // The login's loading indicator stays until the first screen hides it, which may be this one.
  useEffect(() => host.ZVLogin.dismissLoading(), []);
  return (
    <BrokenPage retry={retry}>
      {isLowest ? (
        <ActionButton look="outlined" title="重新登录" onPress={() => handleSessionExpired()} />
      ) : (
        <ActionButton look="outlined" title="返回" onPress={() => history.goBack()} />
      )}
    </BrokenPage>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 15,
    backgroundColor: colors.$bgCor,
  },
  advice: { marginTop: 6, fontSize: 14, lineHeight: 20, color: colors.$TBlackLight },
  steps: { flexDirection: 'row', gap: 12, marginTop: 24 },
});
