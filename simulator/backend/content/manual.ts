/*
 * Builds the manual of a watch as a PDF, by hand and without a library. `manualAddress` has `page`
 * turn each chapter into drawing commands, wraps these in numbered PDF objects, and then adds the
 * table of byte offsets by which a viewer finds them. String lengths serve as byte counts
 * throughout, which holds only while each character fits in one byte.
 */
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { modelOf } from './modelOf';

/**
 * Each chapter gets exactly one page, and nothing carries text over to a next one, so a chapter
 * has to fit. Characters must stay within Latin-1: `btoa` throws on any other, such as a curly
 * quote or a long dash.
 */
const CHAPTERS: [title: string, ...paragraphs: string[]][] = [
  [
    'Primeiros passos',
    'Carregue o relógio por duas horas antes do primeiro uso. Encaixe o carregador magnético nos contatos da parte de trás e ligue-o a uma porta USB de 5 V.',
    'Instale o aplicativo Orvalen Smartwatches, crie sua conta e toque em "Conectar relógio". Deixe o relógio ao lado do celular até a conexão terminar.',
  ],
  [
    'No pulso',
    'Use o relógio um dedo acima do osso do pulso. A pulseira deve ficar justa, sem apertar: assim os sensores leem melhor os batimentos e a oxigenação.',
    'Deslize a tela para baixo para ver os atalhos, para cima para ler as notificações e para os lados para passar pelos resumos do dia.',
  ],
  [
    'Exercícios',
    'Aperte o botão lateral, escolha a atividade e toque em iniciar. Para pausar ou terminar, aperte o botão de novo. O resultado vai para o aplicativo na próxima sincronização.',
  ],
  [
    'Cuidados',
    'Lave a pulseira com água e sabão neutro. Depois do mar ou da piscina, enxágue o relógio com água doce e seque os contatos antes de carregar.',
    'Não use o relógio em saunas, banhos quentes ou mergulhos. As medições servem para o bem-estar e não substituem um exame.',
  ],
];

/**
 * Breaks after at most 52 characters, at a space or at the end; `written` trims the space that a
 * match takes along. No word may be longer than 52 characters: one of 60 would lose its first 8.
 * An empty paragraph gives no lines.
 */
const lines = (paragraph: string) => paragraph.match(/.{1,52}(?:\s|$)/g) ?? [];

/** As PDF writes a text on a page. */
const written = (text: string) => `(${text.trim().replace(/[\\()]/g, '\\$&')}) Tj T*`;

/**
 * TL sets how far the next T* moves down, so it has to come before the text. The model's name
 * stands at height 535, the title 30 lower at 505, and the body begins 34 below that, at 471.
 */
function page([title, ...paragraphs]: (typeof CHAPTERS)[number], model: string) {
  // The extra T* leaves an empty line after each paragraph.
  const body = paragraphs.flatMap((paragraph) => [...lines(paragraph).map(written), 'T*']);
  return [
    'BT 40 535 Td',
    `/F 11 Tf 30 TL ${written(`Manual do ${model}`)}`,
    `/F 22 Tf 34 TL ${written(title)}`,
    `/F 12 Tf 18 TL ${body.join(' ')}`,
    'ET',
  ].join(' ');
}

/** The manual of a watch: a small PDF, as an address that a viewer opens. */
export function manualAddress(slug: string) {
  // An unknown slug still gets a manual, under the name of the default model.
  const pages = CHAPTERS.map((chapter) => page(chapter, modelOf(slug) ?? DEVICE_MODEL.KOVA));
  // Objects 1 to 3 are the catalogue, the list of pages and the font. Each chapter then takes two,
  // its page and its content: 4 and 5 for the first, 6 and 7 for the second. The references below
  // count on this order.
  const firstPage = 4;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, index) => `${firstPage + 2 * index} 0 R`).join(' ')}]>>`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>',
    ...pages.flatMap((content, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 420 595]/Resources<</Font<</F 3 0 R>>>>/Contents ${firstPage + 2 * index + 1} 0 R>>`,
      `<</Length ${content.length}>>stream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // The offset has to be taken before the object is appended, as it must point at the object's
    // first byte.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // An entry must be exactly 20 bytes long, so the zeros in front and the space before the line
    // break both matter.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  // The table follows directly after the objects, so the length of `file` is also where the table
  // begins. Size counts the reserved entry 0 as well.
  const trailer = `trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  return `data:application/pdf;base64,${btoa(file + table + trailer)}`;
}
