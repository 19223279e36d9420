// Somebody has come home with a dragon king in a block of ice, and whatever is in the room has to melt it.

import { dot, line, group as moved, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Actor,
  type Art,
  area,
  artOf,
  backdrop,
  component,
  figure,
  group,
  picture,
  type Said,
  shadowless,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const WALL = -215;
const GROUND = -415;
const FLOOR = -655;
const hidden = true;
const HOT_WATER = drawProp('cup', { over: 'steam' });
const WARM_AIR = drawProp('wind', { color: '#ff9f5c' });

const FAN_HEATER = drawing(
  () =>
    rect(-48, -14, 96, 14, '#6b5f7a', 7) +
    rect(-70, -158, 140, 150, '#fff6ea', 28) +
    dot(0, -92, 56, '#6b5f7a') +
    dot(0, -92, 49, '#ff8a3d') +
    repeat(4, i => moved(`translate(0 -92) rotate(${i * 90 + 45})`, oval(0, -24, 13, 22, '#ffd08a'))) +
    repeat(3, i => line(`-46,${-110 + i * 18} 46,${-110 + i * 18}`, '#6b5f7a', 4)) +
    dot(0, -24, 7, '#e0362c'),
  () => ({ x: -70, y: -158, width: 140, height: 158 }),
);

/** Tools that work towards the right, as the drawings don't. */
const turned = (what: PropName | Art): Art => {
  const { svg, box } = artOf(what);
  const { x, width, ...rest } = box();
  return drawing(
    () => moved('scale(-1 1)', svg()),
    () => ({ x: -x - width, width, ...rest }),
  );
};

/** Tips that tell how each part is done. */
const TIPS = {
  1: '拖动电钻到冰块',
  2: '拖动铲子到冰块',
  3: '拖动杯子到水池，|点击水龙头，|拖动热水到冰块',
  4: '上滑掀开布，|点击纸箱，|拖动锥子到冰块',
  5: '点击取暖器',
  6: '右滑打开柜子，|拖动盐到冰块',
  8: '拖动砂纸到冰块',
  9: '双击打开窗帘，|拖动镜子到冰块',
} as const;

type Bubble = 'talk1' | 'talk2' | 'talk3';
interface Thawing<L extends string> {
  readonly id: number;
  readonly name: string;
  readonly title: string;
  readonly room: Art;
  /** The one who found him, and his own looks frozen and thawed. */
  readonly finder: Actor;
  readonly voice: VoiceName;
  readonly frozen: Actor;
  readonly thawed: Actor;
  /** 1 where the finder stands on the left, -1 on the right. */
  readonly side: 1 | -1;
  readonly hug: string;
  readonly lines: { readonly [line in L]: Said<Bubble> };
  readonly says: { readonly [part in keyof typeof TIPS | 7 | 10]: Said<Bubble> };
}

export function thawing<const L extends string>({
  side,
  finder,
  frozen,
  thawed,
  voice,
  room,
  says,
  lines,
  hug,
  ...level
}: Thawing<L>) {
  const x = (value: number) => value * side;
  const ICE = x(45);
  const block = { at: [x(120), -195], size: [330, 520] } as const;
  const cupboard = { at: [x(55), 215], size: 150 } as const;
  const carton = { stands: [x(-295), FLOOR], size: 120, hidden } as const;
  const works = component('NodeAnimation', { size: 12, seconds: 0.3 });
  const tool = (what: PropName | Art, size = 150) =>
    picture(shadowless(what), { at: [ICE + x(-95), -150], size, hidden, has: [works] });
  const cube = (i: number) =>
    picture('icon:ice', {
      at: [ICE + ((i % 3) - 1) * 112, GROUND + 325 - Math.floor(i / 3) * 130],
      size: 150,
      opacity: 150,
    });
  return partInfoScene({
    component: 'ThawingLevelBase',
    ...level,
    levelType: '动脑',
    view: { at: [0, -150], width: 750 },
    bubbles: {
      talk1: { at: [x(-270), 30], who: ['nvSk', 'nvBox'], ...(side < 0 && { tail: 'right' }), voice },
      talk2: { at: [x(-160), 60], who: 'she', ...(side < 0 && { tail: 'right' }), voice },
      talk3: { at: [ICE, 90], who: ['bang', 'after_win'], voice: 'man' },
    },
    lines,
    vain: {
      cup1Box: 'cup',
      windowBox: ['talk1', '窗帘杆卡住了，用手连拍两下'],
      curtain2: { mirrorBox: ['talk1', '太阳是有了，可窗户又没冻着'] },
      carbinetBox: ['talk1', '柜门要往边上推'],
      deskBox: ['talk1', '布底下鼓鼓的，往上掀'],
      mainNode: 'else',
    },
    steps: [
      ...Object.entries({ ...TIPS, 7: hug }).map(([id, tips]) => ({
        id: Number(id),
        tips,
        says: says[Number(id) as 1],
      })),
      { id: 10, says: says[10], errorTips: '您已游戏失败，不能拖动锤子到冰块' },
    ],
    game: {
      room: picture(room),
      frame: picture('window', { at: [x(-255), 170], size: 150 }),
      curtain2: picture(drawProp('curtains', { open: 1 }), { at: [x(-255), 180], size: 200, hidden }),
      rays: picture('rays', { at: [x(-255), 180], size: 120, hidden }),
      carbinet2: picture(drawProp('cupboard', { open: 1 }), { ...cupboard, hidden }),
      sink: picture('sink', { stands: [x(300), WALL], size: 130 }),
      switch2: picture(drawProp('sink', { on: 1 }), { stands: [x(300), WALL], size: 130, hidden }),
      cupNode: area([150, 170], { at: [x(300), -90] }),
      cup2: picture('cup', { at: [x(290), -75], size: 64, hidden }),
      before_10: group({
        before_win: figure(frozen, { at: [ICE, GROUND], scale: 0.78 }),
        iceRoot: group(Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`ice${i + 1}`, cube(i)]))),
      }),
      after_win: figure(thawed, { at: [ICE, GROUND], scale: 0.78, hidden }),
      puddle: picture('puddle', { at: [ICE, GROUND], size: 330 }),
      after_10: group(
        {
          bang: picture('explosion', { at: [0, 20], size: 260 }),
          shards: picture('shards', { at: [0, -190], size: 260 }),
        },
        { at: [ICE, -160], hidden },
      ),
      nvSk: figure(finder, { at: [x(-270), GROUND], scale: 0.78 }),
      mainNode: area([330, 420], { at: [ICE, -205] }),
      while_1: tool(side > 0 ? turned('drill') : 'drill'),
      while_2: tool(side > 0 ? 'shovel' : turned('shovel'), 170),
      while_3: tool(HOT_WATER, 120),
      while_4: tool(side > 0 ? 'awl' : turned('awl'), 110),
      while_5: picture(shadowless(side > 0 ? turned(WARM_AIR) : WARM_AIR), {
        at: [ICE + x(120), -345],
        size: 190,
        hidden,
        has: [works],
      }),
      while_6: tool('icon:salt', 120),
      while_8: tool('sandpaper', 120),
      while_9: group(
        {
          shine: picture('rays', { size: 330, has: [works] }),
          mirror: picture(shadowless('icon:mirror'), { at: [x(-105), 0], size: 120 }),
        },
        { at: [ICE, -150], hidden },
      ),
      while_10: tool(side > 0 ? turned('icon:hammer') : 'icon:hammer', 170),
    },
    boxes: {
      windowBox: touched('curtains', { at: [x(-255), 180], size: 200 }),
      carbinetBox: touched('cupboard', cupboard),
      saltBox: carried('icon:salt', { at: [x(55), 215], size: 84, hidden }),
      switchBox: touched([140, 90], { at: [x(300), -40], hidden }),
      cup2Box: carried(HOT_WATER, { at: [x(290), -70], size: 96, hidden }),
      fanheaterBox: touched(FAN_HEATER, { stands: [x(300), GROUND - 25], size: 116 }),
      nvBox: carried(undefined, { at: [x(-270), -215], size: [160, 380] }),
      deskBox: touched('dustSheet', { stands: [x(-295), FLOOR], size: 130 }),
      boxOpen: picture(drawProp('carton', { open: 1 }), carton),
      boxBox: touched('carton', carton),
      awlBox: carried('awl', { at: [x(-295), FLOOR + 100], size: 76, reach: [100, 110], hidden }),
      electricDrillBox: carried('drill', { stands: [x(-185), FLOOR], size: 96 }),
      shovelBox: carried('shovel', { at: [x(-90), FLOOR + 60], size: 100, reach: [90, 120] }),
      cup1Box: carried('cup', { stands: [x(0), FLOOR], size: 76 }),
      sandpaperBox: carried('sandpaper', { at: [x(95), FLOOR + 45], size: 90, reach: [90, 90] }),
      mirrorBox: carried('icon:mirror', { stands: [x(195), FLOOR], size: 96 }),
      hammerBox: carried('icon:hammer', { stands: [x(305), FLOOR], size: 96 }),
      startNode: group({
        sea: picture(backdrop('seaside', 'evening')),
        floes: group(
          Object.fromEntries(
            [-300, -130, 20, 170, 320].map((at, i) => [
              `floe${i}`,
              picture('iceBlock', { at: [at, (i % 2) * -40], size: 170 }),
            ]),
          ),
        ),
        drift: picture('iceBlock', { at: [-255, -290], size: 230 }),
        king: figure(frozen, { at: [x(120), -420], scale: 0.9 }),
        block: picture('iceBlock', { ...block, opacity: 170 }),
        frost: picture('iceBlock', block),
        she: figure(finder, { at: [x(-190), -460], scale: 0.9 }),
      }),
    },
  });
}
