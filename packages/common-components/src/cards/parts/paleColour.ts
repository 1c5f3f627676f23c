/** A colour of six digits at 15 per cent, as the ground under texts in the same colour. */
export const paleColour = (colour: string) => `${colour}26`;
