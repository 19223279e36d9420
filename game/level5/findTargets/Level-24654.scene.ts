// A square in the evening sun, and everybody looks normal. Fourteen shadows don't. They are waiting for the bus to Mars.

import { dot, group as moved, rect, repeat } from '../../../art/draw.ts';
import { animal, COVERED, drawing, drawProp, type PropName, person, type RoleName } from '../../../art/index.ts';
import { type Actor, type Art, artOf, group, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

const square = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#ffbf9a') +
    dot(130, 300, 70, '#ffe3a1') +
    repeat(9, i => rect(i * 90 - 20, 330 - ((i * 67) % 120), 78, 300, i % 2 ? '#c98a9c' : '#b87c95')) +
    rect(0, 470, 750, 1080, '#f9e2c6') +
    repeat(9, row => repeat(6, i => rect(i * 150 - (row % 2) * 75, 470 + row * 120, 146, 116, '#fbe9d2', 6))),
  () => COVERED,
);

/** Everything black, long and flat on the ground. */
const shadowOf = (what: Art, wide: number, high: number): Art =>
  drawing(() => {
    const { x, y, width, height } = what.box();
    const black = '0 0 0 0 0.27 0 0 0 0 0.17 0 0 0 0 0.35 0 0 0 0.62 0';
    const flat = `scale(${wide / width} ${-high / height}) translate(${-x - width / 2} ${-y - height})`;
    return `<filter id="shade"><feColorMatrix type="matrix" values="${black}"/></filter><g filter="url(#shade)">${moved(`skewX(-14) ${flat}`, what.svg())}</g>`;
  });
const SIZE = 0.36;
const LONG = 72;
const shade = (what: Art | PropName, wide = 88, high = LONG) => shadowOf(artOf(what), wide, high);
/** Whoever points at the shadow means its owner. */
const onGround = (who: Actor): Art => {
  const art = standee(who, SIZE);
  return drawing(art.svg, () => ({ ...art.box(), height: art.box().height + LONG }));
};

const COLUMNS = [-300, -150, 0, 150, 300];
const ROWS = [106, -126, -358, -590];
const at = (place: number) => [COLUMNS[place % 5]!, ROWS[Math.floor(place / 5)]! - (place % 2) * 8] as const;

/** The place, the shadow, and what is said when somebody has looked down. */
const VISITORS = {
  waiter: ['groom', 0, 'icon:octopus', '端盘子的男人', 'man', '手多，上菜快'],
  granny: ['oldWoman', 2, 'icon:snail', '穿紫衣服的奶奶', 'oldWoman', '天线接收听戏的'],
  fan: ['girl', 3, 'icon:ringed-planet', '扎辫子的女孩', 'girl', '气球是我老家'],
  runner: ['athlete', 5, 'icon:rocket', '没穿上衣的运动员', 'man', '跑快了，有点飘'],
  officer: ['policeman', 6, 'icon:elephant', '戴警帽的警察', 'man', '哨子吹多了，鼻子长'],
  beauty: ['beauty', 8, 'icon:alien-monster', '穿红裙子的美女', 'woman', '美颜只开了上半边'],
  baby: ['baby', 9, 'icon:t-rex', '光屁股的宝宝', 'baby', '人家还小，才三吨'],
  cook: ['chef', 11, 'icon:lobster', '戴高帽的厨师', 'man', '菜单上那只是我表弟'],
  boss: ['boss', 12, 'icon:jellyfish', '胖胖的老板', 'man', '开会坐久了，坐软了'],
  grandpa: ['oldMan', 14, 'icon:robot', '穿绿衣服的爷爷', 'oldMan', '膝盖该上油了'],
  bride: ['bride', 15, 'icon:spider', '穿婚纱的新娘', 'woman', '婚纱是我自己织的'],
  pupil: ['schoolboy', 17, 'icon:turtle', '系领带的学生', 'boy', '书包太重，背成壳了'],
} as const satisfies Readonly<Record<string, readonly [RoleName, number, PropName, string, ...Says]>>;
const EARTHLINGS = { mother: 1, farmer: 4, nurse: 7, worker: 10, schoolgirl: 13, clerk: 16 } as const;
const dog = animal('dog', { mood: 'happy' });

export default findTargets({
  id: 24654,
  name: '影子不对劲',
  title: '找到14个外星人',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [0, -60], width: 580 },
  unseen: 'plain',
  messageAt: [0, 340],
  lines: {
    start: ['', '别看脸，看地上'],
    last: ['', '遮阳伞下面那个影子也太长了'],
    win: ['', '去火星的上车，影子记得换回来'],
  },
  vain: {
    motherSk: ['woman', '我影子胖，是太阳的问题'],
    farmerSk: ['man', '我种地的，影子也接地气'],
    nurseSk: ['woman', '别看了，我就一双手'],
    workerSk: ['man', '影子也得戴安全帽'],
    schoolgirlSk: ['girl', '我在踩影子，别踩我的'],
    clerkSk: ['man', '下班了，影子还在加班'],
  },
  picture: {
    square: picture(square),
    shadows: group({
      ...Object.fromEntries(
        Object.entries(EARTHLINGS).map(([role, place]) => {
          const own = standee(person(role as RoleName), SIZE);
          return [`${role}Shade`, picture(shade(own, 60), { stands: at(place) })];
        }),
      ),
      ...Object.fromEntries(
        Object.entries(VISITORS).map(([name, [, place, what]]) => [
          `${name}Shade`,
          picture(shade(what), { stands: at(place) }),
        ]),
      ),
      dogShade: picture(shade('icon:flying-saucer'), { stands: at(18) }),
      touristShade: picture(shade('icon:tokyo-tower', 90, 84), { stands: at(19) }),
    }),
    ...(Object.fromEntries(
      Object.entries(EARTHLINGS).map(([role, place]) => [
        `${role}Sk`,
        picture(standee(person(role as RoleName), SIZE), { stands: at(place) }),
      ]),
    ) as { readonly [R in keyof typeof EARTHLINGS as `${R}Sk`]: ReturnType<typeof picture> }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(VISITORS).map(([name, [role, place, , where, ...says]]): [string, Hideout] => [
        name,
        {
          what: onGround(person(role)),
          found: onGround(person(role, { skin: 'green', mood: 'shy' })),
          place: { stands: at(place) },
          tip: `点击${where}`,
          says,
        },
      ]),
    ) as { readonly [N in keyof typeof VISITORS]: Hideout }),
    dog: {
      what: onGround(dog),
      found: onGround(animal('dog', { mood: 'shy', color: 'green' })),
      place: { stands: at(18) },
      tip: '点击小狗',
      says: ['boy', '汪，不对，哔哔'],
    },
    tourist: {
      what: onGround(person('man', { mood: 'worried' })),
      found: onGround(person('man', { skin: 'green', mood: 'shy' })),
      place: { stands: at(19) },
      tip: '上滑遮阳伞，点击看地图的男人',
      says: ['man', '请问回火星坐几路'],
      cover: {
        what: touched('icon:beach-with-umbrella', { at: [300, -520], size: 170 }),
        gesture: 'up',
        early: ['man', '晒得慌，别动伞'],
      },
    },
  },
  front: {
    after_win: group(
      {
        bus: picture(
          drawing(() => shadowOf(artOf('icon:flying-saucer'), 330, 90).svg() + drawProp('bus').svg()),
          { stands: [-60, -570], size: 420 },
        ),
      },
      { hidden: true },
    ),
  },
});
