// A director stages six old stories in his own way, and whoever has written them lies beside the stage and listens. One wrong
// prop, and the lid comes off.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, standee } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried, makeOverScene } from '../sceneScore/makeOver.scene.ts';
import { encounter } from './encounters.scene.ts';

/**
 * Lets a part be marked with the bare word `hidden`: it is in the scene from the start, but out of
 * sight until something shows it.
 */
const hidden = true;
const [DEEP, GOLD] = ['#5e1f22', '#f2b53c'];
/**
 * It stands on y = 0 and rises to -400, since y runs downwards in a drawing. The second function
 * gives its box, 5 units larger on all sides, so the height is 400 + 5 + 5 = 410. If the rectangle
 * changes, the box has to follow by hand.
 */
const chest = drawing(
  () => rect(-105, -400, 210, 400, DEEP, 26),
  () => ({ x: -110, y: -405, width: 220, height: 410 }),
);
/**
 * Smaller than the chest, so a dark rim shows around it: 10 units at the left and right, 8 at the
 * top and bottom. Pieces are painted in the order they are joined. The gold dot of radius 56 must
 * come before the one of 46 in the lid's own colour, which leaves a ring 10 wide, and the strokes
 * come after both or they would be covered.
 */
const lid = (colour: `#${string}`) =>
  drawing(
    () =>
      rect(-95, -392, 190, 384, colour, 22) +
      dot(0, -250, 56, GOLD) +
      dot(0, -250, 46, colour) +
      line('-24,-272 24,-272', GOLD, 8) +
      line('-30,-250 30,-250', GOLD, 8) +
      line('-24,-228 24,-228', GOLD, 8) +
      line('0,-288 0,-212', GOLD, 8) +
      rect(-80, -60, 160, 10, GOLD, 5),
    () => ({ x: -95, y: -392, width: 190, height: 384 }),
  );

/** One under the other, as he lies on his side. */
const eyes = drawing(
  () => dot(0, -13, 11, '#ffffff') + dot(0, 13, 11, '#ffffff') + dot(3, -13, 5, DEEP) + dot(3, 13, 5, DEEP),
);

/** A thumb goes up for the right thing. After a wrong one the lid is pushed aside, and somebody looks out. */
const coffin = (colour: `#${string}`, right: string, ...wrong: readonly string[]) =>
  moving(
    {
      xiang: chest,
      gai: lid(colour),
      wai: { what: lid(colour), at: [36, 6], hidden },
      yan: { what: eyes, at: [-82, -290], hidden },
      zan: { what: 'icon:thumbs-up', at: [0, -370], scale: 0.9, hidden },
    },
    {
      animation: 'still',
      [`at_${right}`]: { motion: 'still', shows: ['zan'] },
      ...Object.fromEntries(
        wrong.map(card => [
          `at_${card}_2`,
          { motion: 'shake', seconds: 0.4, shows: ['wai', 'yan'], hides: ['gai'] } as const,
        ]),
      ),
    },
  );

/** A story on its stage, and below whatever the director brings to it, unless its people have it already. */
const story = (
  step: number,
  place: Parameters<typeof backdrop>,
  colour: `#${string}`,
  cast: Items,
  props: Readonly<Record<string, Art | PropName | ''>>,
  right = Object.keys(props)[0]!,
) => {
  // Whatever is not the right card pushes the lid aside. By default the right one is the first key
  // of `props`, so the order of the keys matters: in scene1 it is zhentou, which leaves huojian
  // and kafei. Scene6 names gaowangzi, which is no key of its props, so all three are wrong there,
  // the short prince among them.
  const wrong = Object.keys(props).filter(card => card !== right);
  // The coffin stands where `encounter` expects the person, in front of the things, and the last
  // two arguments replace the place and scale it has by default. An empty string makes no picture:
  // for xiandan, xique and chutou the cast already has an `after_` node of its own, so no second
  // one of that name is added.
  return encounter(
    step,
    place,
    coffin(colour, right, ...wrong),
    {
      ...cast,
      [`dish${step}`]: group(
        Object.fromEntries(
          Object.entries(props).flatMap(([card, what]) =>
            what === '' ? [] : [[`after_${card}`, picture(what, { size: 100, hidden })]],
          ),
        ),
        { at: [30, -370] },
      ),
    },
    [238, -395],
    0.9,
  );
};

/**
 * `broken` draws this jar again through `jar.svg()` and lays the hole and the water over it, so a
 * change here shows in both. The water widens the drawing from 168 to 194 units, and the sizes in
 * scene4, 190 and 220, have nearly the same ratio.
 */
const jar = drawing(
  () =>
    shape('-62,-150,0.3 62,-150,0.3 84,-80 50,0 -50,0 -84,-80', '#8a5a3c') +
    rect(-68, -160, 136, 20, '#a8764f', 10) +
    line('-60,-70 -40,-24', '#ffffff55', 8),
);
/**
 * The white cap shares the summit 40,-190 with the right hill, and its lower corners lie close to
 * the slopes: at x = 20 the slope is at about -153, the cap at -150. If the summit moves, the cap
 * has to move with it.
 */
const hills = drawing(
  () => shape('-110,0 -60,-150 -20,-80 40,-190 110,0', '#7c9a78') + shape('20,-150 40,-190 58,-146', '#f3f6f2'),
);
/** What is in it comes out of the hole that a stone has made. */
const broken = drawing(
  () =>
    jar.svg() +
    shape('-40,-80 -10,-104 16,-84 42,-92 36,-50 14,-34 -24,-40', '#3b2417') +
    shape('-26,-62 24,-66 40,-30 96,0 110,14 -70,14 -44,0', '#5fb4ee') +
    line('-8,-50 -4,-8', '#d6eefc', 6),
);
/** It comes from the hills and grows wider. */
const river = drawing(
  () =>
    shape('-22,-230 22,-230 34,-120 74,0 -74,0 -34,-120', '#4f9fe0') +
    line('-14,-170 8,-170', '#a9d6f7', 6) +
    line('-20,-96 18,-96', '#a9d6f7', 6) +
    line('-40,-30 10,-30', '#a9d6f7', 6),
);
/**
 * Offsets from the point 6,-285 in scene3. There y runs upwards, so the middle bird is the highest
 * and they form an arch. The first lands at x = -72 and the last at 88, close to the two lovers at
 * -85 and 97.
 */
const MAGPIES = [
  [-78, 0],
  [-38, 22],
  [2, 30],
  [42, 22],
  [82, 0],
] as const;
const tall = drawing(() => standee(person('prince'), 1).svg());
/** The same one, with room to grow. */
const prince = drawing(
  () => tall.svg(),
  () => {
    // The picture stays as it is, and its box grows upwards. The bottom edge does not move: with y
    // = -400 and a height of 400 the box gets -580 and 580, which still ends at 0. Fitted to the
    // same height as `tall`, the prince fills 1 / 1.45 of it, about 69 percent, and so looks
    // short.
    const { y, height, ...box } = tall.box();
    return { ...box, y: y - 0.45 * height, height: 1.45 * height };
  },
);

/**
 * He comes out in scene5 once chutou is chosen. The hoe is already in his hand, which is why that
 * card has an empty string among the props of the scene. No cue names him, so his one act stands
 * under `animation`.
 */
const grandson = person('boy', {
  wears: 'scholar',
  color: 'green',
  slots: { chu: { icon: 'draw:hoe', at: 'handRight', size: 190 } },
  acts: { animation: { motion: 'throw', mood: 'joy' } },
});

/**
 * Shared by `director` and by dao2 in scene0. They are two figures with different acts but have to
 * look like one man, so hair and clothes are changed here and not in either of them.
 */
const look = { hair: 'messy', wears: 'trenchCoat' } as const;
const slots = { laba: { icon: 'megaphone', at: 'handLeft', size: 90 } } as const;
/**
 * He belongs to the line home3: the group `after_home3` holds him and his cloud, and the bubble
 * hou_talk finds him by the node name hou. He is placed 65 above the foot of the cloud, -225
 * against -290, so he seems to ride on it.
 */
const monkeyKing = animal('monkey', {
  mood: 'angry',
  slots: {
    gu: { icon: 'draw:goldBand', at: 'head', size: 120, dy: 44 },
    bang: { icon: 'draw:magicStaff', at: 'handLeft', size: 190, grip: [0.25, 0.75] },
  },
});
/**
 * The cues of the scene call these acts by name: ask plays daiji, right plays hao and wrong plays
 * huai, so a new name has to be changed in both places. The acts for the opening and closing lines
 * are with dao2.
 */
const director = person('man', {
  ...look,
  slots,
  acts: {
    daiji: { motion: 'idle', mood: 'happy' },
    hao: { motion: 'clap', mood: 'joy' },
    huai: { motion: 'scared', mood: 'shocked' },
  },
});

/** The lid moves with the second line of each. */
const WRONG = [
  ...['huojian', 'kafei', 'huoguo', 'qiqiu', 'xiaochuan', 'shouji', 'xiguan'],
  ...['yugan', 'bianpao', 'huoche', 'wangzi', 'qingwa', 'gaogen'],
];

/**
 * The order in `upgrade.cards` is the order of the steps, because UpgradeLevelBase lets the tape
 * work on a card only when `curStep` is its index plus one: xique, index 2, takes it in step 3.
 * Earlier cards just get the name and picture of the better one. The last, wangzi, brings
 * gaowangzi, which therefore needs its entry in `made`. With `comesBack` the tape returns after
 * any revive. A wrong card stands in three places that must agree: its step, the props of its
 * scene, and WRONG, which gives its second line a sound.
 */
export default makeOverScene({
  id: 30641,
  component: 'UpgradeLevelBase',
  upgrade: {
    tool: 'juanchi',
    cards: ['zhentou', 'xiandan', 'xique', 'shitou', 'chutou', 'wangzi'],
    better: 'gaowangzi',
    comesBack: true,
  },
  name: '棺材板压不住了',
  title: '演好六个老故事',
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  who: 'dao',
  speaks: 'dao_talk',
  view: {
    at: [0, -30],
    width: 740,
    of: {
      tai: picture(backdrop('stage')),
      ren: picture(standee(director, 0.96), { stands: [-170, -400] }),
      guan: picture(chest, { stands: [190, -395] }),
      ban: picture(lid('#a8383a'), { stands: [230, -390] }),
      yan: picture(eyes, { at: [108, -120], size: 30 }),
    },
  },
  bubbles: {
    dao_talk: { at: [-200, 186] },
    zu_talk: {
      at: [230, 60],
      who: ['person1', 'person2', 'person3', 'person4', 'person5', 'person6'],
      tail: 'right',
      voice: 'oldMan',
    },
    hou_talk: { at: [225, 70], tail: 'right', who: 'hou', voice: 'man' },
    tai_talk: { at: [40, 160], who: 'dao2' },
  },
  vain: { before_6: { juanchi: ['dao_talk', '这尺子量谁谁长，先别碰'] } },
  lines: {
    '10001': ['tai_talk', '六个老故事，作者都来盯着了'],
    win: ['zu_talk', '行，我接着睡'],
    home: ['tai_talk', '六位作者，一位都没跳出来'],
    home2: ['tai_talk', '明天我改西游记'],
    home3: ['hou_talk', '你改一个字试试'],
    lose: ['tai_talk', '快来人呀，板子压不住了'],
  },
  steps: [
    {
      asks: ['zu_talk', '龟兔赛跑，兔子得输'],
      cards: {
        zhentou: ['枕头', 'pillow', '兔子睡着了，乌龟慢慢走'],
        huojian: [
          '火箭',
          'icon:rocket',
          [
            ['dao_talk', '乌龟坐火箭，嗖'],
            ['zu_talk', '我写的是乌龟，不是航天'],
          ],
        ],
        kafei: [
          '咖啡',
          'icon:hot-beverage',
          [
            ['dao_talk', '兔子喝了三杯，跑两圈了'],
            ['zu_talk', '你让它睡会，不行吗'],
          ],
        ],
      },
    },
    {
      asks: ['zu_talk', '嫦娥该上天了，她吃了啥'],
      cards: {
        xiandan: ['仙丹', 'elixir', '一口下去，脚就离地了'],
        huoguo: [
          '火锅',
          'hotpot',
          [
            ['dao_talk', '先吃顿好的再飞'],
            ['zu_talk', '撑得门都出不去，还飞'],
          ],
        ],
        qiqiu: [
          '气球',
          'icon:balloon',
          [
            ['dao_talk', '绑个气球，升得稳'],
            ['zu_talk', '飘到隔壁县去了，我没写这段'],
          ],
        ],
      },
    },
    {
      asks: ['zu_talk', '牛郎织女隔着河，一年见一回'],
      cards: {
        xique: ['喜鹊', 'icon:blackbird', '喜鹊搭桥，走完就散'],
        xiaochuan: [
          '小船',
          'boat',
          [
            ['dao_talk', '划过去，半小时就到'],
            ['zu_talk', '那他俩天天见，我写啥'],
          ],
        ],
        shouji: [
          '手机',
          'phone',
          [
            ['dao_talk', '开个视频，丈母娘也进来了'],
            ['zu_talk', '我那会，哪有信号'],
          ],
        ],
      },
    },
    {
      asks: ['zu_talk', '娃掉缸里了，快救出来'],
      cards: {
        shitou: ['石头', 'boulder', '咣，水比娃先出来'],
        xiguan: [
          '吸管',
          'straw',
          [
            ['dao_talk', '大家一人一根，慢慢喝'],
            ['zu_talk', '等你喝完，娃都会游了'],
          ],
        ],
        yugan: [
          '鱼竿',
          'fishingRod',
          [
            ['dao_talk', '钩住裤子了，先别动'],
            ['zu_talk', '那是个娃，不是鲤鱼'],
          ],
        ],
      },
    },
    {
      asks: ['zu_talk', '愚公要搬山，得搬好几辈子'],
      cards: {
        chutou: ['锄头', 'hoe', '孙子一量就长高，都能挖了'],
        bianpao: [
          '鞭炮',
          'firecrackers',
          [
            ['dao_talk', '一响，山没了'],
            ['zu_talk', '三行就写完，稿费咋算'],
          ],
        ],
        huoche: [
          '货车',
          'icon:delivery-truck',
          [
            ['dao_talk', '叫辆车，装上就走'],
            ['zu_talk', '我写的是毅力，不是搬家'],
          ],
        ],
      },
    },
    {
      asks: ['zu_talk', '公主一米八，配个王子，要更高'],
      tips: '拖动卷尺到王子，|选“长高的王子”',
      cards: {
        wangzi: [
          '王子',
          prince,
          [
            ['dao_talk', '王子来了，够不着公主'],
            ['zu_talk', '他还没我这板子高'],
          ],
        ],
        qingwa: [
          '青蛙',
          'icon:frog',
          [
            ['dao_talk', '亲一下就变，大概吧'],
            ['zu_talk', '亲八百回了，还是呱'],
          ],
        ],
        gaogen: [
          '高跟鞋',
          'icon:high-heeled-shoe',
          [
            ['dao_talk', '公主穿上，更美了'],
            ['zu_talk', '是叫他高，不是叫她高'],
          ],
        ],
      },
      of: ['wangzi'],
      made: {
        gaowangzi: ['长高的王子', tall, '果然一量就长，一米九了'],
      },
    },
  ],
  sounds: Object.fromEntries(WRONG.map(card => [`once_${card}_2`, { sound: 'planks' } as const])),
  cues: {
    ask: { dao: 'daiji' },
    right: { dao: 'hao' },
    wrong: { dao: 'huai' },
  },
  game: {
    scene1: story(
      1,
      ['meadow'],
      '#a8383a',
      {
        gui: picture('icon:turtle', { stands: [-70, -240], size: 110 }),
        before_zhentou: picture(standee(animal('rabbit', { mood: 'smug' }), 0.36), { stands: [70, -230] }),
        shui: group(
          { after_zhentou: picture(standee(animal('rabbit', { mood: 'asleep' }), 0.36), { angle: -80, hidden }) },
          { at: [-15, -330] },
        ),
      },
      { zhentou: 'pillow', huojian: 'icon:rocket', kafei: 'icon:hot-beverage' },
    ),
    scene2: story(
      2,
      ['rooftop', 'night'],
      '#3f5f9e',
      {
        before_xiandan: picture(standee(person('consort', { color: 'white' }), 0.5), { stands: [20, -290] }),
        yun: group({
          after_xiandan: group(
            {
              tuo: picture('cloud', { stands: [20, -170], size: 170 }),
              change: picture(standee(person('consort', { color: 'white', mood: 'happy' }), 0.5), {
                stands: [20, -130],
              }),
            },
            { hidden },
          ),
        }),
      },
      { xiandan: '', huoguo: 'hotpot', qiqiu: 'icon:balloon' },
    ),
    scene3: story(
      3,
      ['meadow', 'night'],
      '#6a4a9e',
      {
        he: picture(river, { stands: [6, -425], size: 290 }),
        niulang: picture(standee(person('farmer', { mood: 'love' }), 0.4), { stands: [-85, -300] }),
        after_xique: group(
          Object.fromEntries(
            MAGPIES.map(([x, y], i) => [`que${i}`, picture('icon:blackbird', { at: [6 + x, -285 + y], size: 58 })]),
          ),
          { hidden },
        ),
        zhinv: picture(standee(person('consort', { color: 'pink', mood: 'love' }), 0.4), { stands: [97, -300] }),
      },
      { xique: '', xiaochuan: 'boat', shouji: 'phone' },
    ),
    scene4: story(
      4,
      ['park'],
      '#3f7f5a',
      {
        wa: picture(standee(person('boy', { mood: 'shocked', hair: 'topknot' }), 0.42), { stands: [20, -218] }),
        before_shitou: picture(jar, { stands: [20, -300], size: 190 }),
        after_shitou: picture(broken, { stands: [20, -300], size: 220, hidden }),
      },
      { shitou: 'boulder', xiguan: 'straw', yugan: 'fishingRod' },
    ),
    scene5: story(
      5,
      ['village'],
      '#9e6a2f',
      {
        shan: picture(hills, { stands: [50, -230], size: 230 }),
        yugong: picture(standee(person('oldMan', { wears: 'scholar', color: 'brown' }), 0.44), { stands: [-40, -290] }),
        after_chutou: figure(grandson, { at: [50, -345], scale: 0.6, hidden }),
      },
      { chutou: '', bianpao: 'firecrackers', huoche: 'icon:delivery-truck' },
    ),
    scene6: story(
      6,
      ['palace'],
      '#a83878',
      {
        gongzhu: picture(standee(person('princess'), 0.9), { stands: [-85, -385] }),
        after_gaowangzi: picture(standee(person('prince'), 0.98), { stands: [58, -385], hidden }),
      },
      { wangzi: prince, qingwa: 'icon:frog', gaogen: 'icon:high-heeled-shoe' },
      'gaowangzi',
    ),
    dao: figure(director, { at: [-240, -400], scale: 0.96 }),
    scene0: group({
      tai: picture(backdrop('stage')),
      dao2: figure(
        person('man', {
          ...look,
          slots,
          acts: {
            at_10001: { motion: 'happy', mood: 'joy' },
            at_home: { motion: 'bow', mood: 'smug' },
            at_home2: { motion: 'handsOnHips', mood: 'smug' },
            at_home3: { motion: 'scared', mood: 'scared' },
            at_lose: { motion: 'scared', mood: 'scared' },
          },
        }),
        { at: [0, -400], scale: 1.05 },
      ),
      after_home3: group(
        {
          jindou: picture('cloud', { stands: [225, -290], size: 240 }),
          hou: figure(monkeyKing, { at: [225, -225] }),
        },
        { hidden },
      ),
      after_lose: group(
        {
          guan: picture(chest, { stands: [235, -395] }),
          ban: picture(lid('#a8383a'), { stands: [275, -390] }),
          kan: picture(eyes, { at: [153, -120], size: 30 }),
        },
        { hidden },
      ),
    }),
  },
  boxes: { juanchi: carried(drawProp('tapeMeasure'), { at: [-112, -385], size: 114 }) },
});
