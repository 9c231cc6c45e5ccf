/** Where a long name may be broken, so that it fits into its tile. */
const FIRST_LINES: { [name: string]: string } = {
  Caminhada: 'Caminha',
  'Caminhada esteira': 'Caminha',
  'Cross Training': 'Cross ',
  'Corrida de revezamento': 'Corrida de reveza',
  'Corrida com obstáculos': 'Corrida com obstácu',
  Agachamentos: 'Agacha',
  'Tecido acrobático': 'Tecido acrobáti',
  Abdominal: 'Abdomi',
  'Levantamento de peso': 'Levanta',
  Alongamento: 'Alonga',
  Montanhismo: 'Monta',
  Taekwondo: 'Taekwon',
  'Arremesso de peso': 'Arremes',
  Motocross: 'Moto',
  Sandboard: 'Sand',
  Sapateado: 'Sapa',
  Snowboard: 'Snow',
  Trampolim: 'Trampo',
  Embaixadinha: 'Embaixadi',
  'Futebol americano': 'Futebol ameri',
  'Patinação de velocidade': 'Patinação de veloci',
};

/**
 * Takes no width and shows nothing, but lets the line break at its place.
 */
const ZERO_WIDTH_SPACE = '\u200b';

/**
 * The rest is cut by length alone, so an entry has to be the exact beginning of its name:
 * 'Motocross' with 'Moto' is cut after 4 characters, before 'cross'. The result no longer equals
 * the name; use it for display, not as a key.
 */
export function breakLabel(name: string) {
  const start = FIRST_LINES[name];
  return start ? start + ZERO_WIDTH_SPACE + name.slice(start.length) : name;
}
