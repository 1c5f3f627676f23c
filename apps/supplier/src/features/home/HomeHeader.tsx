/*
 * Draws the banner carousel above a grid of menu entries, and hands each tap to the parent as a
 * banner or a key. What stands at the top depends on two answers that may arrive separately: the
 * banner list and the loan switch. Until it is settled whether there will be banners,
 * `useBannerRoom` decides between a blank area of the same height, no area, and drawing nothing
 * yet.
 */
import { Carousel, CarouselItem } from '@zvrn/sumac';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { define } from '../../ui/menus/define';
import { fitted } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { HomeBanner } from './api';
import { useBannerRoom } from './useBannerRoom';

interface Props {
  imgList: HomeBanner[];
  /** Whether the last load succeeded. If not, an empty `imgList` doesn't mean that there are no banners. */
  isAnswered: boolean;
  /** Undefined until the server has answered. */
  isShowZehengLoan?: boolean;
  /**
   * Gets the whole banner, because the parent needs both its target and its name.
   */
  swiperClick: (banner: HomeBanner) => void;
  selectMenuIem: (key: string) => void;
}

const turnTime = 10_000;
const dots = { indicatorItemActive: { backgroundColor: color.theme } };

/** The banners and the menu. */
export function HomeHeader({ imgList, isAnswered, isShowZehengLoan, swiperClick, selectMenuIem }: Props) {
  // The 30 taken off for each entry's width is the menu's padding, 15 on each side. Rounding down
  // keeps five entries in a row: a width of 392 gives 72 each, 360 of the 362 points available.
  const { width } = useWindowDimensions();
  // An undefined switch hides the loan's banner just as false does.
  const banners = imgList.filter(({ pic_click }) => isShowZehengLoan || pic_click !== 'zeliandai');
  // An empty list settles the matter only after a successful load and a known switch. Otherwise a
  // list with just the loan's banner would count as empty before the switch arrives.
  const isKnown = banners.length > 0 || (isAnswered && isShowZehengLoan !== undefined);
  const hasRoom = useBannerRoom(isKnown ? banners.length > 0 : undefined);
  // The menu waits too, so a banner area that comes later can't push it down. This return must
  // stay below the hooks, which have to run in every render.
  if (hasRoom === undefined) return null;
  return (
    <View>
      {banners.length > 0 ? (
        <Carousel height={160} autoplayTimeout={turnTime} loop={banners.length > 1} styles={dots}>
          {banners.map(banner => (
            <CarouselItem key={banner.pic_src} onPress={() => swiperClick(banner)}>
              <Image
                source={{ uri: banner.pic_src }}
                accessibilityLabel={banner.pic_name?.split('|')[0]}
                style={styles.banner}
                resizeMode="stretch"
              />
            </CarouselItem>
          ))}
        </Carousel>
      ) : (
        hasRoom && <View style={styles.banner} />
      )}
      <View style={styles.menu}>
        {define.homeIcons.map(({ key, name, spm, icon: Icon }) => (
          <Pressable
            key={key}
            accessibilityRole="button"
            style={({ pressed }) => [
              styles.entry,
              { width: Math.floor((width - 30) / 5) },
              pressed && styles.pressed,
            ]}
            onPress={() => {
              // Entries without an `spm` open their screen unreported.
              if (spm) tracking.click(spm);
              selectMenuIem(key);
            }}
          >
            <Icon />
            <Text style={styles.name} numberOfLines={1} adjustsFontSizeToFit>
              {name}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: 160 },
  menu: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 15,
    paddingVertical: 6,
    backgroundColor: '#FFFFFF',
  },
  entry: { alignItems: 'center', paddingVertical: 10 },
  pressed: { opacity: 0.6 },
  name: { ...fitted(13), color: color.fontColor, marginTop: 8 },
});
