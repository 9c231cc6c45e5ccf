/** From the highest zone, the fifth, to the first. */
export const heartRateZoneLabels = [
  'Exercício de alta intensidade',
  'Exercício anaeróbico de resistência',
  'Exercício aeróbico de resistência',
  'Exercício de queima de gordura',
  'Exercício de aquecimento',
];

/** Each zone is a tenth of the highest heart rate. */
export const zonesOf = (max: number) =>
  heartRateZoneLabels.map((label, index) => {
    const tenths = 9 - index;
    const beatsAt = (share: number) => Math.round((max * share) / 10);
    return {
      label,
      range: `${beatsAt(tenths)}-${beatsAt(tenths + 1)}`,
      summary: `Zona ${5 - index} (${10 * tenths}%-${10 * (tenths + 1)}%: ${label})`,
    };
  });
