/*
 * Renders sample cards and buttons on one scrolling page under a header, with fixed texts and no
 * state or handlers. Two of the buttons are built once as constants, so that the same element can
 * be compared directly in a card and inside a Flex.
 */
import { appTheme } from '@zv/app-theme';
import { Flex } from '@zv/legacy-kit';
import { ScrollView, Text, View } from 'react-native';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { ThemedButton } from '../../ui/ThemedButton';
import { ThemedCard } from '../../ui/ThemedCard';

/**
 * One element may stand in several places, since React mounts a separate instance for each.
 */
const small = (
  <ThemedButton type="default" size="small">
    default small
  </ThemedButton>
);
/**
 * The only sample that sets tintColor.
 */
const tinted = (
  <ThemedButton type="default" tintColor={appTheme.$global_base} size="normal">
    default tintColor normal
  </ThemedButton>
);

/** The blocks of the newer pages side by side. */
export const Test = () => (
  <View style={{ flex: 1 }}>
    <SCMHeader title="页面展示">
      <Text style={{ textAlign: 'center' }}>这里是Header的子组件</Text>
    </SCMHeader>
    <ScrollView>
      <ThemedCard style={{ marginTop: 20 }}>
        <ThemedCard.Body>
          <Text>这是一个被Card包裹的Text, 这个Card有圆角, 有阴影~</Text>
        </ThemedCard.Body>
      </ThemedCard>
      <ThemedCard>
        <ThemedCard.Body>
          {small}
          {tinted}
          <ThemedButton type="primary" size="large">
            primary large
          </ThemedButton>
          <ThemedButton type="important">important</ThemedButton>
          <Flex>
            {small}
            {tinted}
          </Flex>
        </ThemedCard.Body>
      </ThemedCard>
    </ScrollView>
  </View>
);
