// Six group pictures, on which some are only shadows. Whoever they wait for is late, and one of them sits in a water vat.
// Nobody has waited for the horse, who stays dark in all six, and sees to it that the seventh is his.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { type Act, animal, drawing, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  figure,
  fitted,
  fullLength,
  group,
  picture,
  portrait,
  type Thing,
} from '../../../workshop/kit/index.ts';
import { type RoleGift, type RolePage, rolePagesScene } from './rolePages.scene.ts';

type Look = Omit<NonNullable<Parameters<typeof person>[1]>, 'acts' | 'slots' | 'idle'>;
type Recipe = ReturnType<typeof person>;
/** The missing one, where he belongs, and what is said when he comes. */
type Late = readonly [name: string, who: Recipe, x: number, says: string, was?: RoleGift['was']];

/** Somebody peeps out of it. */
const vat = drawing(
  () =>
    oval(0, -120, 84, 22, '#4a2818') +
    dot(0, -112, 42, '#ffd0ad') +
    dot(-15, -128, 7, '#402a32') +
    dot(15, -128, 7, '#402a32') +
    shape('-84,-118,0 -50,-105,0 0,-101,0 50,-105,0 84,-118,0 108,-64 70,0,0 -70,0,0 -108,-64', '#8f5236'),
);

/** A pole with a bucket at each end, put down. */
const buckets = drawing(
  () =>
    line('-150,-92 0,-104 150,-92', '#a8703c', 12) +
    [-120, 120]
      .map(
        x =>
          line(
            [
              [x, -94],
              [x - 34, -58],
            ],
            '#7a5a3a',
            5,
          ) +
          line(
            [
              [x, -94],
              [x + 34, -58],
            ],
            '#7a5a3a',
            5,
          ) +
          shape(
            [
              [x - 42, -60, 0, 0],
              [x + 42, -60, 0, 0],
              [x + 32, 0, 0, 0],
              [x - 32, 0, 0, 0],
            ],
            '#b97a45',
          ) +
          rect(x - 39, -38, 78, 9, '#7a4a2c') +
          oval(x, -60, 42, 11, '#5a3520'),
      )
      .join(''),
);

/** Where her front teeth will be. */
const toothGap = drawing(() => rect(0, 0, 10, 8, '#8c1636', 2));
/** A bundle at each end of a pole. */
const load = drawing(
  () =>
    line('-110,0 0,-8 110,0', '#a8703c', 11) +
    [-92, 92]
      .map(
        x =>
          shape(
            [
              [x, -2, 0],
              [x + 38, 34],
              [x + 30, 68],
              [x - 30, 68],
              [x - 38, 34],
            ],
            '#e0a13a',
          ) +
          shape(
            [
              [x - 16, 8],
              [x + 16, 8],
              [x, 22],
            ],
            '#b5793f',
          ),
      )
      .join(''),
);

const GROUND = -335;
const robed = (role: Parameters<typeof person>[0], color: Look['color'], more: Look = {}, slots = {}) =>
  person(role, { wears: 'scholar', color: color!, ...more, slots });
const beard = { beard: { look: 'longBeard' } } as const;
const blackBeard = { beard: { look: 'longBeard', color: 'black' } } as const;
const holds = (icon: string, size = 130) => ({ held: { icon, at: 'handRight', size } }) as const;

let count = 0;
/** Where all shadows are alike, what is said tells who stands where. */
const late = (all: readonly Late[], tall = 400, areAlike = false): Pick<RolePage, 'gifts' | 'things'> => {
  const seen: Record<string, Thing> = {};
  const gifts = all.map(([name, who, x, says, was]): RoleGift => {
    const art: Art = fullLength(who);
    const size = fitted(art, tall);
    const place = { at: [x, GROUND + size[1] / 2], size } as const;
    const shadow: Art = areAlike ? fullLength(robed('man', 'grey')) : art;
    const [width, height] = areAlike ? fitted(shadow, 350) : size;
    const there = areAlike ? { at: [x, GROUND + height / 2] as const, size: [width, height] as const } : place;
    seen[`raw_${++count}`] = picture(shadow, { ...there, tint: '#000000', opacity: 190 });
    seen[`new_${count}`] = picture(art, place);
    return { name, icon: portrait(who), says, ...(was && { was }) };
  });
  return { gifts, things: seen };
};
const waits: Act['motion'] = 'lookAround';

const HORSE = fullLength(animal('horse', { color: '#f4f4fa', mood: 'joy' }));
/** He is in each of the six pictures, far behind, and nobody notices. */
const stowaway = (page: number, x: number, y: number, size = 96) => ({
  [`stowaway${page}`]: picture(HORSE, { at: [x, y], size, tint: '#000000', opacity: 190 }),
});

const FAR = '那个太远，先照前面的';

/** One of each picture. */
const sitters = [
  robed('man', 'yellow', { hair: 'none' }),
  robed('man', 'green'),
  robed('man', 'sky'),
  robed('oldMan', 'orange', { mood: 'joy' }, beard),
  person('mother', { mood: 'happy' }),
  robed('man', 'brown', { hair: 'none' }),
].map((who, i) => {
  const [width, height] = fitted(fullLength(who), i < 3 ? 290 : 265);
  const at = [(i % 3) * 145 - 40 + (i < 3 ? 0 : 45), (i < 3 ? -325 : -420) + height / 2] as const;
  return { who: fullLength(who), place: { at, size: [width, height] as const } };
});
const lightsOff = drawing(
  () => rect(-700, -900, 1400, 1800, '#120c2b', 0, 'opacity=".68"') + dot(0, 0, 205, '#fff3b8', 'opacity=".75"'),
);
const DARK = { tint: '#000000', opacity: 215 } as const;
/** In the six pictures only the horse is dark. In the last one only the horse is not. */
const lastPicture = (isHorseDark: boolean) =>
  Object.fromEntries([
    ...(isHorseDark ? [] : [['lightsOff', picture(lightsOff, { at: [150, 25] })]]),
    [isHorseDark ? 'darkHorse' : 'whiteHorse', picture(HORSE, { at: [150, -15], size: 300, ...(isHorseDark && DARK) })],
    ...sitters.map(({ who, place }, i) => [
      `${isHorseDark ? 'sitter' : 'shadow'}${i}`,
      picture(who, { ...place, ...(!isHorseDark && DARK) }),
    ]),
  ]);

export default rolePagesScene({
  id: 31860,
  name: '黑影里少了谁',
  title: '给黑影找到真身',
  levelType: '动脑',
  loses: { at: 3, back: 'mistake' },
  captions: 'name',
  quotes: 'all',
  turnersAt: -385,
  larger: 1.8,
  inOneList: 'shuffled',
  bubbles: {
    camera: { at: [-240, 140], who: 'photographer' },
    horse: { who: 'darkHorse', at: [130, 230], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['who1', '集体照，人没来齐，先让影子站着'],
    lose: ['here', '照片洗出来了，全是黑的'],
    far1: ['who1', FAR],
    far2: ['who2', FAR],
    far3: ['who3', FAR],
    far4: ['who4', FAR],
    far5: ['who5', FAR],
    far6: ['who6', FAR],
    no_4_109: ['who4', '这缸里有动静，谁躲着呢'],
    win: ['camera', '六张都齐了，看镜头'],
    win2: ['horse', '照了六张，就我是黑的'],
    win3: ['camera', '谁把灯关了'],
  },
  pages: [
    {
      name: '取经的',
      who: { role: 'man', wears: 'scholar', color: 'yellow', hair: 'none', mood: 'worried' },
      waits,
      at: [-270, GROUND],
      scale: 0.78,
      place: backdrop('forest'),
      behind: stowaway(1, 318, 92),
      asks: '徒弟们，合影了，人呢',
      refuses: '阿弥陀佛，不是这么站的',
      declines: { 胖和尚: '和尚是和尚，可他只挑水', 停不下来的: '像悟空，可他妈妈在喊他' },
      thanks: '齐了，马呢，马也要照',
      ...late(
        [
          [
            '翻跟头的',
            animal('monkey', { slots: holds('draw:magicStaff', 190) }) as never,
            -90,
            '悟空，棍子收一收，戳着人了',
          ],
          ['吃八碗的', animal('pig', { slots: holds('draw:rake', 190) }) as never, 90, '八戒，肚子收一收'],
          [
            '挑行李的',
            robed(
              'man',
              'navy',
              { hair: 'long' },
              { ...blackBeard, load: { icon: load, at: 'handRight', size: 330, dx: -78, dy: -30, z: 95 } },
            ),
            265,
            '悟净，你说句话，哪怕一句',
          ],
        ],
        310,
      ),
    },
    {
      name: '拜把子的',
      who: { role: 'man', wears: 'scholar', color: 'green', mood: 'worried' },
      waits,
      at: [-230, GROUND],
      scale: 0.9,
      place: backdrop('meadow'),
      behind: stowaway(2, 150, 205),
      asks: '我是大哥，谁挨着我，心里有数吧',
      refuses: '这位没跟我们磕过头',
      declines: {
        嗓门最大的: '三弟站边上去，大哥耳朵疼',
        爱脸红的: '二弟别躲那么远，挨着大哥',
      },
      thanks: '照了，下回同年同月同日洗照片',
      ...late(
        [
          [
            '嗓门最大的',
            robed('man', 'black', { mood: 'angry' }, { beard: { look: 'beard' }, ...holds('draw:spear', 300) }),
            200,
            '三弟，小点声，相机震坏了',
          ],
          [
            '爱脸红的',
            robed('man', 'teal', {}, { ...blackBeard, red: { look: 'facePaint' }, ...holds('draw:glaive', 320) }),
            -10,
            '二弟，别脸红，就拍个照',
          ],
        ],
        400,
        true,
      ),
    },
    {
      name: '福禄寿',
      who: {
        role: 'oldMan',
        wears: 'scholar',
        color: 'orange',
        mood: 'joy',
        slots: { ...beard, ...holds('peach', 100) },
      },
      waits,
      at: [215, GROUND],
      scale: 0.9,
      place: backdrop('heaven'),
      behind: stowaway(3, -243, 241, 80),
      asks: '娃多的站头一个，可别站反了',
      refuses: '这位不管这个',
      declines: { 数钱手酸的: '钱多了睡不着，算啥福', 八个娃的爹: '八张嘴要吃，他哪还有俸禄' },
      thanks: '三缺一变成三不缺，就差麻将了',
      ...late(
        [
          ['八个娃的爹', robed('official', 'red', {}, holds('draw:babyBundle', 120)), -220, '福来了，抱着邻居家的娃'],
          ['数钱手酸的', robed('boss', 'green', {}, holds('draw:ingot', 110)), 0, '禄来了，元宝是借的'],
        ],
        400,
        true,
      ),
    },
    {
      name: '抬水的',
      who: { role: 'man', wears: 'scholar', color: 'brown', hair: 'none', mood: 'hungry' },
      waits,
      at: [0, GROUND],
      scale: 0.84,
      place: backdrop('village'),
      asks: '刚挑满水，俩人没了，水也没了',
      refuses: '别装，挑水的时候没见你',
      thanks: '三个到齐，水又没人挑了',
      behind: { ...stowaway(4, -290, 100), water: picture(buckets, { stands: [0, -318], size: 300 }) },
      ...late([
        ['胖和尚', robed('boss', 'brown', { hair: 'none' }), 230, '师兄，别躲了，轮到你挑'],
        [
          '瘦和尚',
          robed('schoolboy', 'brown', { hair: 'none' }),
          -230,
          '原来躲在缸里，水都让你喝了',
          { name: '水缸', icon: vat, tips: '双击水缸' },
        ],
      ]),
    },
    {
      name: '老李家',
      who: { role: 'mother', mood: 'angry' },
      waits,
      at: [-20, GROUND],
      scale: 0.8,
      place: backdrop('livingRoom', 'festive'),
      behind: stowaway(5, -165, 190),
      asks: '全家福，我数到三',
      refuses: '影子都对不上，你站哪呢',
      thanks: '笑，谁不笑谁洗碗',
      ...late(
        [
          ['一直低头的', person('clerk', { mood: 'bored', slots: holds('mobile-phone', 80) }), 150, '把手机放下'],
          [
            '缺门牙的',
            person('girl', {
              mood: 'happy',
              slots: { gap: { icon: toothGap, at: 'face', size: 10, dy: 29.5, z: 95 } },
            }),
            -170,
            '别笑那么大，门牙还没长',
          ],
          ['停不下来的', person('boy', { mood: 'joy' }), 295, '站着别动，叫你别动'],
          ['刚起床的', person('father', { wears: 'pyjamas', mood: 'sleepy' }), -300, '你就不能换条裤子'],
        ],
        350,
      ),
    },
    {
      name: '风调雨顺',
      who: { role: 'man', wears: 'scholar', color: 'sky', mood: 'angry', slots: holds('draw:sword', 170) },
      waits,
      at: [-270, GROUND],
      scale: 0.8,
      place: backdrop('palace'),
      behind: stowaway(6, 140, 214),
      asks: '天王点名，我耍剑有风，我站头一个',
      refuses: '牌子白挂了，没人看',
      declines: { 弹琵琶的: '不先调弦，下的雨都跑调', 玩蛇的: '蛇太顺手了，离我远点' },
      thanks: '四个齐了，斗地主多一个',
      ...late(
        [
          ['弹琵琶的', robed('man', 'white', {}, holds('draw:pipa', 230)), -105, '调来了，弦断了一根'],
          [
            '打伞的',
            robed(
              'man',
              'green',
              {},
              {
                held: {
                  icon: 'umbrella',
                  at: 'handRight',
                  size: 410,
                  dx: -24,
                  dy: -120,
                  turn: -16,
                  grip: [0.5, 0.93],
                  z: 1,
                },
              },
            ),
            62,
            '雨来了，他自己先打上伞',
          ],
          ['玩蛇的', robed('man', 'red', {}, holds('snake', 190)), 238, '顺来了，把蛇拴好'],
        ],
        400,
        true,
      ),
    },
  ],
  finale: {
    studio: picture(backdrop('stage')),
    photographer: figure(
      person('man', {
        mood: 'happy',
        slots: { lens: { icon: 'camera', at: 'handRight', size: 130 } },
        acts: { animation: { motion: 'wave', mood: 'happy' }, at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-250, -345], scale: 0.9 },
    ),
    before_win3: group(lastPicture(true)),
    after_win3: group(lastPicture(false), { hidden: true }),
  },
});
