// A centipede has a hundred cold feet and wants into the consort's warm bed.
// The emperor fires shoes at them. Who ties the laces is another matter, and why the
// shoes were so cheap shows on its feet: all of them are left ones. Somebody else has bought the other box, and has
// waited in the dark of the door since the middle, with a shoe for the other foot.

import { dot, line, oval, toned } from '../../../art/draw.ts';
import { drawIcon, drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  collage,
  figure,
  group,
  picture,
  story,
  timeLabel,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import { filmMark } from '../../../workshop/kit/interface.ts';

/** As red in the air as on its feet. */
const shoe = drawing(
  () => toned(['0.3 0.7 0.87 0.95 1', '0 0.01 0.05 0.2 1', '0 0.02 0.08 0.25 1'], drawIcon('running-shoe').svg()),
  drawIcon('running-shoe').box,
);

/** As many as fly at once out of a whole box. */
const fiveShoes = collage(
  [shoe, -46, 26, 50],
  [shoe, 40, 34, 50],
  [shoe, 0, 0, 50],
  [shoe, -40, -32, 50],
  [shoe, 46, -26, 50],
);

/** A round piece of it seen from above, with bare feet or with a shoe on the left one. */
const segment = (skin: string, edge: string, shoes: boolean) => {
  const bare = (y: number) => oval(50, y, 11, 10, '#ffd9bd');
  const left = shoes ? oval(50, 4, 17, 11, '#ef3b4d') : bare(4);
  return drawing(
    () => line('50,8 50,92', edge, 8) + left + bare(96) + dot(50, 50, 36, edge) + dot(50, 50, 31, skin),
    () => ({ x: 0, y: -10, width: 100, height: 120 }),
  );
};
const headOf = (mouth: string) =>
  drawing(
    () =>
      line('34,14 22,-14', '#b5622f', 6) +
      line('66,14 78,-14', '#b5622f', 6) +
      dot(50, 50, 46, '#b5622f') +
      dot(50, 50, 40, '#f3ab72') +
      dot(34, 44, 12, '#ffffff') +
      dot(66, 44, 12, '#ffffff') +
      dot(35, 49, 6, '#3c3350') +
      dot(67, 49, 6, '#3c3350') +
      line(mouth, '#8a3a2a', 5),
    () => ({ x: 0, y: -18, width: 100, height: 116 }),
  );
const [head, gladHead] = [headOf('36,72 50,66 64,72'), headOf('34,66 50,76 66,66')];
const [FIRST, SECOND] = [
  ['#e9965a', '#b5622f'],
  ['#f7c56b', '#b97f2a'],
] as const;
const template = ([skin, edge]: readonly [string, string]) =>
  area(
    [46, 56],
    {},
    {
      bare: picture(segment(skin, edge, false), { size: [46, 56] }),
      shod: picture(segment(skin, edge, true), { size: [46, 56], hidden: true }),
    },
  );

/** Somebody in the dark of the door. */
const eyes = drawing(
  () => dot(-24, 0, 18, '#ffffff') + dot(24, 0, 18, '#ffffff') + dot(-18, 4, 8, '#3c3350') + dot(30, 4, 8, '#3c3350'),
);
/** More of it than fits into the window. */
const peeping = collage(
  [segment('#e9965a', '#b5622f', false), 32, 88, 58, 5],
  [segment('#f7c56b', '#b97f2a', false), 0, 94, 58, 5],
  [segment('#e9965a', '#b5622f', false), -32, 84, 58, 45],
  [segment('#f7c56b', '#b97f2a', false), -54, 62, 58, 80],
  [segment('#e9965a', '#b5622f', false), -56, 34, 58, 110],
  [head, 0, 10, 116],
);

const emperor = person('emperor', {
  mood: 'smug',
  acts: {
    animation: 'still',
    animation3: { motion: 'still', mood: 'angry' },
    animation4: { motion: 'still', mood: 'angry' },
    animation6: { motion: 'still', mood: 'joy' },
  },
});
const consort = person('consort', {
  mood: 'scared',
  acts: {
    animation: { motion: 'hugSelf', mood: 'scared' },
    at_14: { motion: 'clap', mood: 'joy' },
    at_lose: { motion: 'scared', mood: 'shocked' },
  },
});
const [BED, BED_SCALE] = [[215, -655], 0.55] as const;
const KINDS = [FIRST, SECOND] as const;
const legs = Array.from({ length: 9 }, (_, i) =>
  picture(segment(KINDS[i % 2]![0], KINDS[i % 2]![1], true), { at: [i * 52 - 190, -10], size: [96, 116], angle: 180 }),
);

/** Paid with a video, whose sign is on its corner. */
const paid = (value: string, place: { readonly at: readonly [number, number] }) =>
  button('', [200, 80], place, {
    kind: 'video',
    parts: {
      label: words(value, { letters: 26, color: '#ffffff', rim: '#1f7a58' }, { at: [0, 5] }),
      film: filmMark([89, 32]),
    },
  });

export default withParts(
  story({
    id: 29257,
    name: '别让它爬过来',
    title: '别让蜈蚣钻进被窝',
    closes: '16',
    levelType: '动脑',
    loses: { at: 1, back: 'mistake', offer: '原地复活并赠送一次5倍子弹' },
    view: {
      at: [0, 0],
      width: 620,
      of: {
        room: picture(backdrop('palace', 'night')),
        ...Object.fromEntries(legs.map((leg, i) => [`leg${9 - i}`, leg]).reverse()),
        head: picture(head, { at: [-210, 0], size: 170 }),
        shoe: picture(shoe, { at: [222, 100], size: 84 }),
      },
    },
    teller: 'boy',
    messageAt: [0, 345],
    bubbles: {
      talk2: { at: [60, 60], who: 'sleeper', voice: 'girl', mood: 'scared' },
      talk3: { at: [-80, 145], who: 'kaichang', voice: 'monster', mood: 'happy' },
      talk5: { at: [80, -385], tail: 'right', who: 'nan' },
      talk6: { at: [-60, -320], who: 'huangshang' },
      talk8: { at: [-190, -270], voice: 'monster', mood: 'happy', who: 'glad' },
      talk9: { at: [-240, -90], voice: 'monster', who: 'neighbour' },
      talk7: { at: [0, 0], who: 'nanWin' },
      talk4: { at: [215, -370], tail: 'right', voice: 'monster', mood: 'happy', who: 'head' },
    },
    lines: {
      '1': ['talk2', '谁在窗户外面跺脚'],
      '2': ['talk2', '这得有一百只脚吧'],
      '3': ['talk3', '脚冷，让我进被窝暖暖'],
      '6': ['talk5', '别过来，我丢，我丢'],
      '7': ['', '皇上驾到'],
      '8': ['talk6', '它又不打架，它就是脚冷'],
      '9': ['talk6', '看朕的，清仓的鞋，一箱才五块'],
      guide: ['', '连续点击屏幕射击'],
      gap: ['', '中间有人系鞋带，前面全退回来等'],
      rush: ['', '有鞋就能跑了，一脚高一脚低'],
      stop: ['', '热水来了，它先泡会儿脚'],
      big: ['', '整箱发货，一次五只'],
      lose: ['talk4', '往里挪挪，我还有九十八只脚'],
      '14': ['talk7', '鞋发完了，它咋还踮着脚'],
      '15': ['talk8', '才暖和一半，咋全是左脚的'],
      '16': ['talk9', '怪不得，我那箱全是右脚的'],
    },
    data: {
      rows: [{ id: 1, tips: '点击蜈蚣光着的脚' }],
      typeConfigs: {
        hp: [4, 4, 4, 6, 6, 6, 6, 8, 8, 8, 8, 10].map(low => ({ low, high: low + 2 })),
      },
    },
    sounds: {
      afraid_effect: { sound: 'scream' },
      open_effect: { sound: 'door' },
      gun_effect: { sound: 'hammer' },
      move_effect: { sound: 'steps' },
      breathe_effect: { sound: 'snore' },
      biu_effect: { sound: 'swipe' },
      biu2_effect: { sound: 'shot' },
      hit: { sound: 'put' },
      part: { sound: 'coins' },
      diu_effect: { sound: 'swipe' },
    },
    game: {
      map1: group({
        room: picture(backdrop('palace', 'night', ['throne'])),
        window: picture(drawProp('window', { night: 1 }), { at: [-60, 108], size: 416 }),
        kaichang: figure(moving({ head: { what: peeping, at: [0, 48] } }, { '1': 'still', '3': 'shake', '5': 'hop' }), {
          at: [-70, 10],
          scale: 1.6,
          hidden: true,
        }),
        sleeper: figure(person('consort', { mood: 'shocked', acts: { animation: 'scared' } }), { at: [120, -480] }),
      }),
      map2: group(
        {
          room2: picture(backdrop('palace', 'night', ['throne'])),
          men: group({
            before_7: picture('door', { stands: [-285, -250], scale: 0.7 }),
            after_7: picture(drawProp('door', { open: 1 }), { stands: [-285, -250], scale: 0.7, hidden: true }),
          }),
          bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] + 29], scale: BED_SCALE }),
          nv: figure(consort, { at: [BED[0], BED[1] + 48], scale: 0.36 }),
          bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] + 29], scale: BED_SCALE }),
          bodies: group({ head: picture(head, { at: [-900, 0], size: 72 }) }),
          hpTxts: group({}),
          pre_bodies: group({ body0: template(FIRST), body1: template(SECOND) }, { hidden: true }),
          pre_hpTxt: words('', { letters: 30, color: '#ffffff', rim: '#d8342a' }, { hidden: true }),
          bullets: group({}),
          pre_bullets: group(
            {
              simple: picture(shoe, { size: 50 }),
              big: picture(fiveShoes, { size: 120 }),
            },
            { hidden: true },
          ),
          pre_baozha: figure(moving({ hearts: drawProp('hearts') }, { animation: 'pop' }), { hidden: true }),
          touchNode: area([750, 930], { at: [0, -70], hidden: true }),
          nan: figure(
            person('eunuch', {
              mood: 'scared',
              acts: { animation: 'scared', at_6: { motion: 'throw', mood: 'scared' }, at_7: 'bow' },
            }),
            { at: [80, -650], scale: 0.52 },
          ),
          huangshang: figure(emperor, { at: [-60, -655], scale: 0.6, hidden: true }),
          fireman: picture('icon:water-pistol', { at: [8, -517], size: 84, scale: [-1, 1], hidden: true }),
          after_8: group(
            {
              carton: picture('carton', { size: 76 }),
              after_15: words('左', { letters: 34, color: '#8a3a2a' }, { at: [0, -6], hidden: true }),
            },
            { at: [12, -622], hidden: true },
          ),
          nanWin: figure(
            person('eunuch', {
              mood: 'worried',
              acts: { animation: 'bow', at_15: { motion: 'still', mood: 'shocked' } },
            }),
            {
              at: [0, -345],
              scale: 0.55,
              hidden: true,
            },
          ),
          after_14: group(
            {
              shopper: figure(person('emperor', { mood: 'smug', acts: { at_15: { motion: 'still', mood: 'shy' } } }), {
                at: [235, -345],
                scale: 0.6,
              }),
            },
            { hidden: true },
          ),
          parade: group(
            {
              ...Object.fromEntries(legs.map((leg, i) => [`pair${9 - i}`, leg]).reverse()),
              glad: picture(gladHead, { at: [-210, 0], size: 150 }),
            },
            { at: [-95, -430], scale: 0.88, hidden: true },
          ),
          before_16: group({
            waits: group(
              {
                stares: picture(eyes, { at: [-292, -66], size: 88 }),
                lost: picture(shoe, { stands: [-250, -282], size: 56, scale: [-1, 1] }),
              },
              { hidden: true },
            ),
          }),
          after_16: group(
            {
              tail1: picture(segment(FIRST[0], FIRST[1], true), { at: [-90, -6], size: [76, 92], angle: 180 }),
              tail2: picture(segment(SECOND[0], SECOND[1], true), { at: [-50, -6], size: [76, 92], angle: 180 }),
              neighbour: picture(head, { size: 120 }),
              box: picture('carton', { at: [90, -46], size: 76 }),
              right: words('右', { letters: 34, color: '#8a3a2a' }, { at: [90, -52] }),
            },
            { at: [-282, -176], hidden: true },
          ),
          btnStopMove10s: paid('泡脚停10秒', { at: [-262, -500] }),
          btn5PowerBullet: paid('一次发五只', { at: [-262, -600] }),
          stopMove_lblTime: timeLabel([-262, -440]),
          powerBullet_lblTime: timeLabel([-262, -550]),
        },
        { hidden: true },
      ),
    },
  }),
);
