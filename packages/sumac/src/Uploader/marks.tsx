/*
 * Draws the uploader's two round marks by stacking icons of one size in a square box.
 * `absoluteFill` lays them over each other, so the filled circle has to come first to serve as the
 * background.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon/Icon';

/** The mark of the delete button, which is visible on any picture. */
export function DeleteMark({ size }: { size: number }) {
  return (
    <View style={{ width: size, height: size }}>
      <Icon icon="icon_circle_filled" size={size} color="#fff" style={StyleSheet.absoluteFill} />
      <Icon icon="icon_wrong_circle_filled" size={size} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * Only the black disc is see-through, so the white play sign stays clear while the picture shows
 * around it.
 */
export function PlayMark({ size }: { size: number }) {
  return (
    <View style={{ width: size, height: size }}>
      <Icon
        icon="icon_circle_filled"
        size={size}
        color="#000"
        fillOpacity={0.4}
        style={StyleSheet.absoluteFill}
      />
      <Icon icon="icon_video_play_outlined" size={size} color="#fff" style={StyleSheet.absoluteFill} />
    </View>
  );
}
