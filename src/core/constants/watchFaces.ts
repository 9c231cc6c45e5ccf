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

/** What the clock on a photo can be written in, and what a screen reader calls it. */
// biome-ignore format: a row of colours is easier to follow
export const AVAILABLE_COLORS = [
  ['#FFFFFF', 'Branco'], ['#000000', 'Preto'], ['#800000', 'Bordô'], ['#8B4513', 'Castanho'],
  ['#A52A2A', 'Marrom'], ['#D2691E', 'Chocolate'], ['#B8860B', 'Mostarda'], ['#DAA520', 'Ouro velho'],
  ['#FFD700', 'Dourado'], ['#FF8C00', 'Laranja escuro'], ['#FFA500', 'Laranja'],
  ['#FF4500', 'Laranja avermelhado'], ['#FF0000', 'Vermelho'], ['#DC143C', 'Carmesim'],
  ['#FF1493', 'Rosa-choque'], ['#FF69B4', 'Rosa'], ['#FFC0CB', 'Rosa claro'], ['#FFDAB9', 'Pêssego'],
  ['#FF6347', 'Tomate'], ['#DB7093', 'Rosa antigo'], ['#800080', 'Roxo'], ['#8B008B', 'Magenta escuro'],
  ['#800080', 'Roxo'], ['#9932CC', 'Orquídea'], ['#9400D3', 'Violeta'], ['#8A2BE2', 'Azul-violeta'],
  ['#0000FF', 'Azul'], ['#1E90FF', 'Azul vivo'], ['#4682B4', 'Azul-aço'], ['#87CEFA', 'Azul-celeste'],
  ['#00FFFF', 'Ciano'], ['#00CED1', 'Turquesa'], ['#20B2AA', 'Verde-mar'], ['#008080', 'Azul-petróleo'],
  ['#008B8B', 'Ciano escuro'], ['#008000', 'Verde'], ['#32CD32', 'Verde-limão'], ['#00FF00', 'Verde vivo'],
  ['#7CFC00', 'Verde-grama'], ['#ADFF2F', 'Verde-amarelado'], ['#9ACD32', 'Verde-abacate'],
  ['#556B2F', 'Verde-oliva'], ['#BDB76B', 'Cáqui'], ['#F0E68C', 'Amarelo claro'], ['#FFD700', 'Dourado'],
  ['#FFFAF0', 'Marfim'], ['#F0F8FF', 'Branco azulado'], ['#708090', 'Cinza'], ['#2F4F4F', 'Cinza escuro'],
] as const;
