import type { SelectableItem } from './itemSections';

/** Places by their section and the area of the world that their time zones are named after. */
// biome-ignore format: an area a paragraph
const PLACES = [
  { sectionName: 'África', area: 'Africa', places: [
    ['Cairo', 'Cairo'], ['Johannesburg', 'Joanesburgo'], ['Lagos', 'Lagos'], ['Nairobi', 'Nairóbi'],
  ] },
  { sectionName: 'América', area: 'America', places: [
    ['Anchorage', 'Anchorage'], ['Araguaina', 'Araguaína'], ['Argentina/Buenos_Aires', 'Buenos Aires'],
    ['Argentina/Cordoba', 'Córdoba'], ['Argentina/Mendoza', 'Mendoza'], ['Argentina/Ushuaia', 'Ushuaia'],
    ['Asuncion', 'Assunção'], ['Bahia', 'Bahia'], ['Barbados', 'Barbados'], ['Belem', 'Belém'],
    ['Belize', 'Belize'], ['Boa_Vista', 'Boa Vista'], ['Bogota', 'Bogotá'],
    ['Campo_Grande', 'Campo Grande'], ['Cancun', 'Cancún'], ['Caracas', 'Caracas'], ['Cayenne', 'Caiena'],
    ['Chicago', 'Chicago'], ['Chihuahua', 'Chihuahua'], ['Costa_Rica', 'Costa Rica'], ['Cuiaba', 'Cuiabá'],
    ['Denver', 'Denver'], ['Detroit', 'Detroit'], ['Edmonton', 'Edmonton'], ['Eirunepe', 'Eirunepé'],
    ['El_Salvador', 'El Salvador'], ['Fortaleza', 'Fortaleza'], ['Guatemala', 'Guatemala'],
    ['Guayaquil', 'Guayaquil'], ['Guyana', 'Guiana'], ['Halifax', 'Halifax'], ['Havana', 'Havana'],
    ['Jamaica', 'Jamaica'], ['La_Paz', 'La Paz'], ['Lima', 'Lima'], ['Los_Angeles', 'Los Angeles'],
    ['Maceio', 'Maceió'], ['Managua', 'Manágua'], ['Manaus', 'Manaus'], ['Martinique', 'Martinica'],
    ['Mexico_City', 'Cidade do México'], ['Monterrey', 'Monterrei'], ['Montevideo', 'Montevidéu'],
    ['New_York', 'Nova York'], ['Noronha', 'Fernando de Noronha'], ['Panama', 'Panamá'],
    ['Paramaribo', 'Paramaribo'], ['Phoenix', 'Phoenix'], ['Porto_Velho', 'Porto Velho'],
    ['Puerto_Rico', 'Porto Rico'], ['Recife', 'Recife'], ['Rio_Branco', 'Rio Branco'],
    ['Santarem', 'Santarém'], ['Santiago', 'Santiago'], ['Santo_Domingo', 'Santo Domingo'],
    ['Sao_Paulo', 'São Paulo'], ['Toronto', 'Toronto'], ['Vancouver', 'Vancouver'],
    ['Winnipeg', 'Winnipeg'],
  ] },
  { sectionName: 'Antártida', area: 'Antarctica', places: [
    ['Casey', 'Casey'], ['Davis', 'Davis'], ['Mawson', 'Mawson'], ['McMurdo', 'McMurdo'],
    ['Palmer', 'Palmer'], ['Rothera', 'Rothera'], ['Troll', 'Troll'], ['Vostok', 'Vostok'],
  ] },
  { sectionName: 'Ásia', area: 'Asia', places: [
    ['Baghdad', 'Bagdá'], ['Bangkok', 'Bangcoc'], ['Beirut', 'Beirute'], ['Dhaka', 'Daca'],
    ['Dubai', 'Dubai'], ['Hong_Kong', 'Hong Kong'], ['Jakarta', 'Jacarta'], ['Jerusalem', 'Jerusalém'],
    ['Kabul', 'Cabul'], ['Karachi', 'Karachi'], ['Kathmandu', 'Catmandu'], ['Kolkata', 'Calcutá'],
    ['Manila', 'Manila'], ['Riyadh', 'Riad'], ['Seoul', 'Seul'], ['Shanghai', 'Xangai'],
    ['Singapore', 'Singapura'], ['Tokyo', 'Tóquio'],
  ] },
  { sectionName: 'Atlântico', area: 'Atlantic', places: [
    ['Azores', 'Açores'], ['Bermuda', 'Bermudas'], ['Cape_Verde', 'Cabo Verde'], ['Reykjavik', 'Reykjavik'],
  ] },
  { sectionName: 'Austrália', area: 'Australia', places: [
    ['Adelaide', 'Adelaide'], ['Brisbane', 'Brisbane'], ['Darwin', 'Darwin'], ['Hobart', 'Hobart'],
    ['Melbourne', 'Melbourne'], ['Perth', 'Perth'], ['Sydney', 'Sydney'],
  ] },
  { sectionName: 'Europa', area: 'Europe', places: [
    ['Amsterdam', 'Amsterdã'], ['Athens', 'Atenas'], ['Berlin', 'Berlim'], ['Brussels', 'Bruxelas'],
    ['Dublin', 'Dublin'], ['Istanbul', 'Istambul'], ['Lisbon', 'Lisboa'], ['London', 'Londres'],
    ['Madrid', 'Madri'], ['Moscow', 'Moscou'], ['Paris', 'Paris'], ['Rome', 'Roma'], ['Vienna', 'Viena'],
  ] },
  { sectionName: 'Índico', area: 'Indian', places: [
    ['Maldives', 'Maldivas'], ['Mauritius', 'Maurício'], ['Reunion', 'Reunião'],
  ] },
  { sectionName: 'Pacífico', area: 'Pacific', places: [
    ['Apia', 'Ápia'], ['Auckland', 'Auckland'], ['Easter', 'Ilha de Páscoa'], ['Fiji', 'Fiji'],
    ['Galapagos', 'Galápagos'], ['Guam', 'Guam'], ['Honolulu', 'Honolulu'], ['Kiritimati', 'Kiritimati'],
    ['Noumea', 'Numeá'], ['Port_Moresby', 'Porto Moresby'], ['Tahiti', 'Taiti'],
  ] },
] as const;

/** Time zones, to show the item selector with. */
export const mockedSimpleItemsSelectionList: (SelectableItem & { data: { TZ: string } })[] = PLACES.flatMap(
  ({ sectionName, area, places }) =>
    places.map(([zone, name]) => ({
      text: `${sectionName}, ${name}`,
      sectionName,
      checked: false,
      data: { TZ: `${area}/${zone}` },
    })),
);
