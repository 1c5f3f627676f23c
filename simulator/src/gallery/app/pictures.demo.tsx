/*
 * Shows the picture components of the supplier app: images, full-screen viewers, arrows, check
 * marks and line icons. The images are three goods drawings found by name. The two viewers are
 * controlled by state in Demo: a tap on the text sets what to show, and onClose clears it again.
 * The line icons come from the exports of their module, so that part of the page follows the
 * module.
 */
import { PicturePreview, Thumbnail } from '@zv/pictures';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Arrow } from '../../../../apps/supplier/src/ui/Arrow';
import { BackArrow } from '../../../../apps/supplier/src/ui/pictures/BackArrow';
import { Checked, Unchecked } from '../../../../apps/supplier/src/ui/pictures/CheckMarks';
import * as lineIcons from '../../../../apps/supplier/src/ui/pictures/lineIcons';
import { Picture } from '../../../../apps/supplier/src/ui/pictures/Picture';
import { PictureDialog } from '../../../../apps/supplier/src/ui/pictures/PictureDialog';
import { SCMImage } from '../../../../apps/supplier/src/ui/SCMImage';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * Both the React keys and the file names without their ending, so they must be unique and match
 * the drawings.
 */
const names = ['番茄', '黄瓜', '香蕉'];
/**
 * Builds a full address from the origin of the running web page, for components that take a
 * complete uri: 番茄 ends in /images/goods/番茄.svg. SCMImage is given just goods/番茄.svg instead.
 * `location` is a browser global, so this needs the web.
 */
const whole = (name: string) => `${location.origin}/images/goods/${name}.svg`;

function Demo() {
  // The empty list stands for a closed preview; opening sets the addresses of all three drawings
  // at once.
  const [pictures, setPictures] = useState<string[]>([]);
  // Undefined while the dialog is closed, otherwise the address of its single picture.
  const [evidence, setEvidence] = useState<string>();
  return (
    <>
      <Piece name="SCMImage" about="opens itself full screen" style={styles.row}>
        {names.map(name => (
          <SCMImage key={name} imageURL={`goods/${name}.svg`} style={styles.picture} />
        ))}
      </Piece>
      <Piece name="Thumbnail" about="decoded for the size that it is drawn in" style={styles.row}>
        {names.map(name => (
          <Thumbnail key={name} source={{ uri: whole(name) }} style={styles.picture} />
        ))}
      </Piece>
      <Piece name="PicturePreview" about="several, side by side">
        <Text style={styles.open} onPress={() => setPictures(names.map(whole))}>
          打开
        </Text>
        <PicturePreview pictures={pictures} onClose={() => setPictures([])} />
      </Piece>
      <Piece name="PictureDialog" about="one, over the page">
        <Text style={styles.open} onPress={() => setEvidence(whole('黄瓜'))}>
          打开
        </Text>
        <PictureDialog uri={evidence} onClose={() => setEvidence(undefined)} />
      </Piece>
      <Piece name="Picture" about="a drawing or an image" style={styles.row}>
        <Picture source={<BackArrow />} />
        <Picture source={{ uri: whole('番茄') }} style={styles.picture} />
      </Piece>
      <Piece name="Arrow" style={styles.row}>
        {(['left', 'right', 'top', 'bottom'] as const).map(direction => (
          <Arrow key={direction} size={10} direction={direction} />
        ))}
      </Piece>
      <Piece name="BackArrow">
        <BackArrow />
      </Piece>
      <Piece name="Checked">
        <Checked />
      </Piece>
      <Piece name="Unchecked">
        <Unchecked />
      </Piece>
      {Object.entries(lineIcons).map(([name, Icon]) => (
        <Piece key={name} name={name}>
          <Icon />
        </Piece>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 80, height: 80 },
  open: { color: '#0DAF52' },
});

/**
 * The icon names at the end are written by hand. A new export of lineIcons gets its Piece by
 * itself, but must be a component that renders without props, and its name has to be added here.
 */
export default {
  name: 'SCMImage, Thumbnail, PicturePreview, PictureDialog, Picture, Arrow, BackArrow, Checked, Unchecked, CalendarIcon, SearchIcon, ExplanationIcon, ExportIcon, LabelIcon',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
