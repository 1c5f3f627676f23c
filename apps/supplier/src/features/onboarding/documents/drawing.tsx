import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';

/** The size of every sample document, and of the box that shows it. */
export const sampleSize = { width: 260, height: 154 };

interface WordsProps {
  x: number;
  y: number;
  size?: number;
  fill?: string;
  /** The text starts at `x`. Otherwise `x` is its middle. */
  isStart?: boolean;
  children: string;
}

export const Words = ({ x, y, size = 9, fill = '#4A5258', isStart, children }: WordsProps) => (
  <Text x={x} y={y} fontSize={size} fontWeight="600" fill={fill} textAnchor={isStart ? 'start' : 'middle'}>
    {children}
  </Text>
);

const line = { strokeWidth: 4, strokeLinecap: 'round' } as const;

interface LinesProps {
  x: number;
  y: number;
  /** The width of each line, from top to bottom. */
  widths: number[];
  step?: number;
  colour?: string;
}

/** Grey lines in place of a document's text. */
export const Lines = ({ x, y, widths, step = 13, colour = '#B9C3C9' }: LinesProps) => (
  <Path d={widths.map((width, at) => `M${x} ${y + at * step}h${width}`).join('')} stroke={colour} {...line} />
);

export const Portrait = ({ x, y }: { x: number; y: number }) => (
  <G>
    <Rect x={x} y={y} width={50} height={62} rx={3} fill="#DDE8EE" />
    <Circle cx={x + 25} cy={y + 24} r={11} fill="#8FA3AE" />
    <Path d={`M${x + 6} ${y + 62}c0-16 8-24 19-24s19 8 19 24z`} fill="#8FA3AE" />
  </G>
);

export const Emblem = ({ x, y, radius = 12 }: { x: number; y: number; radius?: number }) => (
  <G>
    <Circle cx={x} cy={y} r={radius} fill="#D8342B" />
    <Circle cx={x} cy={y} r={radius * 0.72} fill="none" stroke="#F6C945" strokeWidth={1.5} />
    <Circle cx={x} cy={y} r={radius * 0.3} fill="#F6C945" />
  </G>
);

/** The company's round seal. */
export const Seal = ({ x, y }: { x: number; y: number }) => (
  <G opacity={0.8}>
    <Circle cx={x} cy={y} r={20} fill="none" stroke="#E5413B" strokeWidth={2} />
    <Path
      d={`m${x} ${y - 9} 2.300 6.700h7.100l-5.700 4.200 2.100 6.800-5.800-4.100-5.800 4.100 2.100-6.800-5.700-4.200h7.100z`}
      fill="#E5413B"
    />
  </G>
);

interface SheetProps {
  ground: string;
  /** The colour of the border. */
  colour: string;
  /** A card's corners are round, a certificate has a second border. */
  isCard?: boolean;
  children: ReactNode;
}

export const Sheet = ({ ground, colour, isCard = false, children }: SheetProps) => (
  <Svg width="100%" height="100%" viewBox={`0 0 ${sampleSize.width} ${sampleSize.height}`}>
    <Rect x={6} y={6} width={248} height={142} rx={isCard ? 10 : 2} fill={ground} stroke={colour} />
    {isCard ? null : <Rect x={11} y={11} width={238} height={132} fill="none" stroke={colour} />}
    {children}
  </Svg>
);
