// A whole household on one heap, and it is packed kind by kind. 42 kinds, 180 things; the last four say that the flat is large
// enough. Now that it is empty, they turn out to be right, and everything comes out again.

import { rect } from '../../../art/draw.ts';
import type { PropName } from '../../../art/index.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  counter,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  picture,
  story,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { mapWindow } from './placing.scene.ts';

/** The kinds that are called out, and what belongs to each. */
const KINDS: Readonly<Record<string, string>> = {
  水果: 'red-apple banana grapes peach',
  娃总挑出来的: 'carrot broccoli eggplant cucumber',
  夏天不请自来的: 'honeybee butterfly fly mosquito',
  挂着不用钉的: 'sun full-moon rainbow cloud',
  一吹邻居就敲墙的: 'trumpet saxophone flute postal-horn',
  弹三天就落灰的: 'guitar violin banjo musical-keyboard',
  砸过邻居玻璃的: 'soccer-ball basketball tennis volleyball baseball',
  爸爸说他会用的: 'hammer wrench screwdriver carpentry-saw',
  递给人要倒着拿的: 'scissors kitchen-knife axe razor',
  一开学就丢的: 'pencil pen fountain-pen crayon',
  一摘头发就塌的: 'top-hat crown billed-cap womans-hat',
  总是少一只的: 'running-shoe high-heeled-shoe hiking-boot socks',
  满柜子还说没有的: 't-shirt dress coat jeans',
  喝完老跑厕所的: 'teacup-without-handle glass-of-milk beverage-box bubble-tea',
  牙医盼你多吃的: 'candy lollipop doughnut chocolate-bar cookie',
  前面一停就叫的: 'automobile bicycle motor-scooter bus tractor',
  从来不堵车的: 'airplane helicopter rocket parachute',
  一响就得接的: 'mobile-phone telephone pager telephone-receiver',
  妈妈不让多玩的: 'television laptop desktop-computer video-game',
  停电才想起的: 'candle light-bulb flashlight red-paper-lantern',
  大扫除才见面的: 'broom bucket sponge soap',
  坐下不想起的: 'chair couch-and-lamp seat toilet',
  防贼也防自己的: 'key old-key door locked',
  下雨才觉得好的: 'umbrella closed-umbrella tent house',
  送完就蔫的: 'rose tulip sunflower hibiscus cherry-blossom',
  越老腰越粗的: 'evergreen-tree deciduous-tree palm-tree christmas-tree',
  没它不算吃饭的: 'cooked-rice steaming-bowl bread dumpling',
  狗盯着不走的: 'bacon meat-on-bone poultry-leg cut-of-meat',
  眼神不够拿来凑的: 'telescope microscope glasses magnifying-glass-tilted-left',
  娃见了就哭的: 'pill syringe adhesive-bandage stethoscope thermometer',
  玩完没人扫的: 'balloon wrapped-gift firecracker party-popper',
  月底就没了的: 'coin money-bag purse credit-card',
  // From here on things pull to two kinds: a turtle doesn't wrinkle, hatches and has room enough.
  一热就没影的: 'ice-cream shaved-ice ice snowflake snowman',
  泡水不起皱的: 'octopus crab dolphin shark lobster',
  翻了得游回来的: 'sailboat canoe speedboat ferry',
  出门回来就变重的: 'backpack handbag briefcase basket luggage',
  住在床底下的: 'ghost ogre goblin alien',
  沙发上留毛的: 'cat dog rabbit ewe hamster bear panda koala',
  天天催人的: 'rooster alarm-clock bell hourglass-done',
  鸡蛋的一生: 'egg nest-with-eggs cooking hatching-chick',
  娃自己敲门出来的: 'chicken duck turtle penguin',
  说啥也不挪窝的: 'snail moai anchor sloth',
};
type Kind = readonly [kind: string, names: readonly string[]];
const ALL: readonly Kind[] = Object.entries(KINDS).map(([kind, names]) => [
  kind,
  names.split(' ').map(name => `${kind}_${name}`),
]);
/** At most four at a time. */
const rounds = ALL.flatMap(([asks, names]) =>
  [names.slice(0, 4), names.slice(4)].filter(picks => picks.length > 0).map(picks => ({ asks, picks })),
);
/** Said when a kind is called out again, as it has more than four things. */
const MORE: Readonly<Record<string, string>> = {
  泡水不起皱的: '还有一个，泡得最久',
  砸过邻居玻璃的: '还有一个，邻居刚还回来的',
  牙医盼你多吃的: '还有一样，牙医叫我别漏了',
  一热就没影的: '还有一个，趁它还有影',
  沙发上留毛的: '还有四只，难怪我一直站着',
  前面一停就叫的: '还有一辆，刚才堵路上了',
  出门回来就变重的: '还有一个，它又重了',
  送完就蔫的: '还有一枝，趁它没蔫',
  娃见了就哭的: '还有一个，娃偷偷藏的',
};
const again = Object.fromEntries(
  rounds.flatMap(({ asks }, i) => (rounds[i - 1]?.asks === asks ? [[`round_${i + 1}`, ['', MORE[asks]!]]] : [])),
) as Readonly<Record<string, readonly ['', string]>>;
const NAMES = ALL.flatMap(([, names]) => names);

const [ACROSS, COLUMNS, STEP] = [108, 14, 67] as const;
const ROWS = Math.ceil(NAMES.length / COLUMNS);
const SIZE = [COLUMNS * ACROSS + 60, ROWS * ACROSS + 160] as const;
/** Laid out in rows; the level throws them about. */
const heap = Object.fromEntries(
  NAMES.map((name, i) => {
    const place = (i * STEP) % NAMES.length;
    const at = [
      ((place % COLUMNS) - (COLUMNS - 1) / 2) * ACROSS,
      ((ROWS - 1) / 2 - Math.floor(place / COLUMNS)) * ACROSS - 40,
    ] as const;
    const icon = `icon:${name.split('_')[1]}` as PropName;
    const angle = ((i * 137) % 100) - 50;
    const room = touched([96, 96], { at });
    const look = picture(icon, { size: fitted(icon, 98), angle });
    return [name, { ...room, parts: { ...(room.parts as Items), look } }];
  }),
);
const carpet = drawing(
  () => rect(0, 0, 300, 300, '#c78b6a', 10) + rect(12, 12, 276, 276, '#a9a3cf', 8),
  () => ({ x: 0, y: 0, width: 300, height: 300 }),
);
const box = drawing(
  () => rect(0, 0, 130, 130, '#c98a52', 14) + rect(8, 8, 114, 114, '#fff4de', 10),
  () => ({ x: 0, y: 0, width: 130, height: 130 }),
);
const sign = drawing(
  () => rect(0, 0, 440, 84, '#8f6ad0', 42) + rect(6, 6, 428, 72, '#ffffff', 36),
  () => ({ x: 0, y: 0, width: 440, height: 84 }),
);
/** Packed and piled up: a corner is enough for it. */
const PILE = [4, 3, 2].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => [306 - i * 76 - row * 38, -420 + row * 76] as const),
);
const COUNTED = { letters: 30, color: '#e0453a', rim: '#ffffff' } as const;
const [BOXES_Y, SIGN_Y] = [-566, -410] as const;

type Parts = Frame<never> & Items & { readonly things: Item };

export default withParts<LevelScene<Parts, string>>(
  story({
    id: 30118,
    name: '找出全部物品',
    title: '找出全部物品',
    levelType: '动脑',
    TimerNum: 1860,
    teller: 'woman',
    view: { at: [0, 0], width: 700 },
    bubbles: {
      mum: { at: [-170, -10], who: 'mover' },
      lazy: { at: [190, -60], who: 'lazybones', tail: 'right', voice: 'man' },
    },
    messageAt: [0, 300],
    lines: {
      start: ['', '屋子太小，得搬家，谁也别赖着'],
      一开学就丢的_pencil: ['', '找了一学期，原来在这'],
      夏天不请自来的_mosquito: ['', '别装我，新家我自己认得'],
      一吹邻居就敲墙的_trumpet: ['', '邻居来帮忙搬了，特别积极'],
      爸爸说他会用的_hammer: ['', '上回钉个钉子，换了面墙'],
      满柜子还说没有的_dress: ['', '柜子空了，这回真没衣服了'],
      沙发上留毛的_cat: ['', '箱子归我，别的放外面'],
      坐下不想起的_toilet: ['', '带上它，新的我坐不惯'],
      鸡蛋的一生_cooking: ['', '这一段，别给鸡看'],
      总是少一只的_socks: ['', '一蓝一黄，各丢了一只'],
      月底就没了的_coin: ['', '轻点放，就剩这一块了'],
      '挂着不用钉的_full-moon': ['', '难怪晚上不用开灯'],
      从来不堵车的_airplane: ['', '难怪挤，谁把飞机停家里了'],
      '天天催人的_alarm-clock': ['', '明天早上，让它叫箱子去'],
      下雨才觉得好的_house: ['', '家里还有套房，咋不早说'],
      '越老腰越粗的_christmas-tree': ['', '说好过完年收，说了八年'],
      眼神不够拿来凑的_glasses: ['', '戴上一看，屋子也不小呀'],
      泡水不起皱的_shark: ['', '怪不得老轮不到我洗澡'],
      沙发上留毛的_bear: ['', '这只，我一直当它是狗'],
      住在床底下的_goblin: ['', '新家的床底下，朝南吗'],
      住在床底下的_ghost: ['', '早该搬了，床底下挤死诡了'],
      说啥也不挪窝的_snail: ['', '这还小？进我家看看'],
      说啥也不挪窝的_sloth: ['', '都说了，这屋够大'],
      ...again,
      win: ['mum', '咦，这屋原来这么大'],
      win2: ['mum', '不搬了，都拿出来吧'],
      win3: ['lazy', '我说啥来着'],
    },
    data: { rounds, names: Object.fromEntries(NAMES.map(name => [name, name.split('_')[0]!])) },
    game: {
      room: picture(backdrop('livingRoom')),
      touchNode: mapWindow(
        { size: SIZE, bottom: -362 },
        {
          carpet: picture(carpet, { size: SIZE }),
          things: group(heap),
          guang: group(
            Object.fromEntries(
              [1, 2, 3, 4].map(i => [`guang${i}`, picture('icon:sparkles', { size: 60, hidden: true, through: true })]),
            ),
          ),
        },
      ),
      dx: group(
        Object.fromEntries([0, 1, 2, 3].map(i => [`dx${i + 1}`, picture(box, { at: [(i - 1.5) * 160, BOXES_Y] })])),
      ),
      typeStringBG: picture(sign, { at: [0, SIGN_Y] }, { typeString: words('', { letters: 40 }, { size: [400, 56] }) }),
      basket: area([1, 1]),
      after_win: group(
        {
          empty: picture(backdrop('livingRoom')),
          lazybones: picture('icon:sloth', { stands: [192, -204], size: 120 }),
          packed: group(
            Object.fromEntries(
              PILE.map(([x, y], i) => [`packed${i}`, picture('icon:package', { stands: [x, y], size: 88 })]),
            ),
          ),
          mover: figure(
            person('woman', {
              mood: 'shocked',
              acts: { at_win2: { motion: 'idle', mood: 'happy' }, at_win3: { motion: 'still', mood: 'worried' } },
            }),
            { at: [-190, -430], scale: 0.72 },
          ),
        },
        { hidden: true },
      ),
      before_win2: group({ countLabel: counter([0, 398]) }),
      after_win2: words(`剩余:${NAMES.length}`, COUNTED, { at: [0, 398], hidden: true }),
      says: words('', { letters: 32, color: '#ffffff', rim: '#4a3558', rimWidth: 9 }, { hidden: true, through: true }),
    },
  }),
);
