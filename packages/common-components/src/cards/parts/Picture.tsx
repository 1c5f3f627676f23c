import { type ComponentProps, useState } from 'react';
import { FastImage } from '../../primitivesIndex';
import { pictures } from './pictures';

interface Props extends Omit<ComponentProps<typeof FastImage>, 'source' | 'onError'> {
  address?: string | null;
}

/** A record's picture, or the default one if it is missing or can't be loaded. */
export function Picture({ address, ...image }: Props) {
  const [broken, setBroken] = useState<string>();
  return (
    <FastImage
      {...image}
      source={{ uri: address && address !== broken ? address : pictures.missing }}
      onError={() => setBroken(address ?? undefined)}
    />
  );
}
