/** The most faces that a user may hold as favourites. */
export const FAVORITE_DISPLAY_LIMIT = 10;

/** The section of the faces that are built into the watch. */
export const FIXED_SECTION_NAME = 'Fixos';

/** Why a face's dialog has given way to that of an error. */
export enum ErrorModalType {
  NONE,
  FAVORITE_MODAL_LIMIT,
  FAILED_DISPLAY_UPDATE,
  NO_SPACE,
}

/** What the clock on a photo can be written in. */
// biome-ignore format: a row of colours is easier to follow
export const AVAILABLE_COLORS = [
  '#FFFFFF', '#000000', '#800000', '#8B4513', '#A52A2A', '#D2691E', '#B8860B', '#DAA520', '#FFD700', '#FF8C00',
  '#FFA500', '#FF4500', '#FF0000', '#DC143C', '#FF1493', '#FF69B4', '#FFC0CB', '#FFDAB9', '#FF6347', '#DB7093',
  '#800080', '#8B008B', '#800080', '#9932CC', '#9400D3', '#8A2BE2', '#0000FF', '#1E90FF', '#4682B4', '#87CEFA',
  '#00FFFF', '#00CED1', '#20B2AA', '#008080', '#008B8B', '#008000', '#32CD32', '#00FF00', '#7CFC00', '#ADFF2F',
  '#9ACD32', '#556B2F', '#BDB76B', '#F0E68C', '#FFD700', '#FFFAF0', '#F0F8FF', '#708090', '#2F4F4F',
];
