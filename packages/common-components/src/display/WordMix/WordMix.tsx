/*
 * Lays text pieces and small pictures into one outer `Text`, so that they wrap together like a
 * single paragraph. `WordMix` walks through the entries of `data`, and its inner `draw` turns each
 * into a node or null.
 */
import { Fragment, isValidElement, type ReactNode } from 'react';
import type { ImageStyle, StyleProp, TextStyle } from 'react-native';
import { entriesOf, isEmpty } from '../../common/commonUtils';
import { Image, Text } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface TextPiece {
  wordType: 'text';
  content?: string;
  textStyle?: StyleProp<Themed<TextStyle>>;
}

interface ImagePiece {
  wordType: 'image';
  imgUrl?: string;
  imgStyle?: StyleProp<Themed<ImageStyle>>;
  /** Shown in the picture's place. */
  imgDom?: ReactNode;
}

interface Props {
  /** Pieces of other types are ignored. */
  data?: readonly (TextPiece | ImagePiece | { wordType?: string })[];
  /** 0: no limit. */
  numberOfLines?: number;
  lineHeight?: number;
  style?: StyleProp<Themed<TextStyle>>;
  /** Added after every text. */
  textImageOffset?: string;
  /** How far pictures are moved down. */
  imageTopOffset?: number;
}

/** A text with small pictures in its lines. */
export function WordMix(props: Props) {
  const {
    data = [],
    numberOfLines = 0,
    lineHeight = 18,
    style,
    textImageOffset = ' ',
    imageTopOffset = 0,
  } = props;

  // The declared type is narrower than what arrives: the caller casts every entry, so any
  // `wordType` can turn up here, which is why 'image' is still checked after 'text'.
  function draw(piece: TextPiece | ImagePiece): ReactNode {
    if (piece.wordType === 'text') {
      return <Text style={piece.textStyle}>{`${piece.content ?? ''}${textImageOffset}`}</Text>;
    }
    // The address decides first. With an empty `imgUrl` even a given `imgDom` isn't drawn.
    if (piece.wordType !== 'image' || isEmpty(piece.imgUrl)) return null;
    // Only a React element replaces the picture; a plain string in `imgDom` is passed over and
    // `imgUrl` is loaded.
    if (isValidElement(piece.imgDom)) return piece.imgDom;
    // A `transform` in the piece's `imgStyle` replaces this one, and the offset with it.
    const place = { width: 29, height: 20, transform: [{ translateY: imageTopOffset }] };
    return <Image source={{ uri: piece.imgUrl }} style={[place, piece.imgStyle]} />;
  }

  return (
    <Text
      numberOfLines={numberOfLines}
      style={[{ lineHeight, fontSize: '$font_size', color: '$text_color' }, style]}
    >
      {entriesOf(data).map((piece, index) => (
        <Fragment key={index}>{draw(piece as TextPiece | ImagePiece)}</Fragment>
      ))}
    </Text>
  );
}
