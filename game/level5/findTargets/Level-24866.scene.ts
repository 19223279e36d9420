// The whole town shops for the New Year, and whoever shouldn't be there stands about as something else. A lost son is called
// out all the time; he rides in the basket of his mother, who is too busy looking for him to turn round.

import { dot, recoloured, rect, shape } from '../../../art/draw.ts';
import { drawIcon, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, crowd, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { findTargets, inCrowd } from './findTargets.scene.ts';

/**
 * Options for person() that put an icon into the right hand, at 130 unless a size is given. They
 * consist of slots alone, so whoever gets them here has no mood set beside them.
 */
const holds = (icon: string, size = 130) => ({ slots: { held: { icon, at: 'handRight', size } } }) as const;

/**
 * Rows run from the back to the front, which is why grandpa's row is the smallest at 0.42 and the
 * girl's the largest at 0.66. Rows of 6, 6, 5 and 5 make 22 people. The keys matter beyond this
 * table: disguises, tips and lines go by the same names, and the place of the aunt also decides
 * where her lid, her basket and her son are.
 */
const people = crowd(
  [
    {
      grandpa: person('oldMan', { mood: 'joy' }),
      cook: person('chef'),
      officer: person('policeman', { mood: 'bored' }),
      bride: person('bride'),
      farmer: person('farmer', holds('carrot')),
      nurse: person('nurse'),
    },
    {
      santa: person('santa', { mood: 'worried' }),
      doctor: person('doctor'),
      consort: person('consort', { mood: 'shy' }),
      builder: person('worker', holds('hammer')),
      teacher: person('teacher', { mood: 'angry' }),
      pupil: person('schoolboy', { mood: 'scared' }),
    },
    {
      emperor: person('emperor', holds('shopping-bags', 150)),
      beauty: person('beauty', { mood: 'kiss' }),
      boss: person('boss', holds('mobile-phone')),
      granny: person('oldWoman', holds('fish', 150)),
      prisoner: person('prisoner', { mood: 'smug' }),
    },
    {
      girl: person('girl', holds('red-envelope')),
      sporty: person('athlete', { mood: 'hungry' }),
      aunt: person('mother', { view: 'back', hair: 'bun', pose: 'hang' }),
      ghost: person('ghost', { mood: 'happy' }),
      boy: person('boy', holds('lollipop')),
    },
  ],
  { back: [-165, 0.42], front: [-615, 0.66], width: 690 },
);

/** Only the legs of the one behind it can be seen. */
const legged = (what: PropName, size: number): Art =>
  collage(['shortLegs', 0, -size / 2 - 4, size * 0.36], [what, 0, 0, size]);
/** All of it is made of one thing. */
const statue = (art: Art, made: 'gold' | 'ice'): Art =>
  drawing(() => {
    // Four rows of five numbers, in the form of an SVG colour matrix: red, green, blue and opacity
    // are each mixed from the old four, plus an offset at the end of the row. In gold, black thus
    // becomes 0.22, 0.08, 0.05, a dark brown. The last row, 0 0 0 1 0, leaves the opacity alone,
    // so the figure keeps its outline.
    const values = {
      gold: '0.4 0.5 0.1 0 0.22 0.34 0.44 0.08 0 0.08 0.1 0.14 0.04 0 0.05 0 0 0 1 0',
      ice: '0.22 0.26 0.06 0 0.4 0.16 0.2 0.06 0 0.56 0.1 0.12 0.04 0 0.74 0 0 0 1 0',
    }[made];
    // The box of the person is handed on with the drawing, so a statue takes up the same room as
    // the one it is made from.
    return recoloured(values, art.svg());
  }, art.box);
/** Red and white, he lies on the red and white roof of a stall: only his boots and the tip of his cap stick out. */
const onRoof = drawing(
  () =>
    [-24, 2]
      .map(
        y =>
          rect(-118, y, 13, 20, '#ffffff', 4) +
          rect(-138, y + 1, 24, 17, '#5a4350', 5) +
          rect(-147, y - 8, 15, 26, '#5a4350', 6),
      )
      .join('') +
    rect(112, -26, 15, 50, '#ffffff', 7) +
    shape('126,-22,0.2 168,-2,0.4 126,20,0.2', '#e8394f') +
    dot(168, 4, 12, '#ffffff'),
  () => ({ x: -155, y: -40, width: 336, height: 80 }),
);
/** A balloon has carried him off, into a cloud. */
const hanging = standee(person('boy', { pose: 'hang', mood: 'scared' }), 0.33);
/** Those who would rather not be seen there, and what they are taken for. */
const DISGUISES: { readonly [N in keyof typeof people]?: Art } = {
  bride: collage([people.bride.who, 0, 0], ['icon:leafy-green', 0, 58, 130]),
  boy: collage([people.boy.who, 0, 0], ['icon:red-paper-lantern', 0, 66, 124]),
  cook: collage([people.cook.who, 0, 0], ['steamedBun', 0, 50, 104]),
  farmer: collage(['scarecrow', 0, 0, 190]),
  santa: onRoof,
  pupil: legged('carton', 130),
  emperor: statue(people.emperor.who, 'gold'),
  beauty: statue(people.beauty.who, 'ice'),
  doctor: collage(['icon:snowman-without-snow', 0, 0, 270], ['icon:stethoscope', 0, 10, 70]),
  granny: collage([people.granny.who, 0, 0], ['icon:fish', 0, 50, 150]),
  prisoner: collage([people.prisoner.who, 0, 0], ['icon:tiger-face', 0, 68, 124]),
};
/**
 * One tip for each name in the crowd. Where somebody is disguised, the tip has to describe the
 * disguise, since that is what the player sees: the pupil is a carton, santa a pair of boots. The
 * entries that come back carry what, place and size, and are reworked below before they become
 * targets.
 */
const found = inCrowd(people, {
  grandpa: '点击左上的爷爷',
  cook: '点击头上顶着大包子的厨师',
  officer: '点击戴警帽的警察',
  bride: '点击拿白菜挡脸的新娘',
  farmer: '点击右边摊前的稻草人',
  nurse: '点击右上的护士',
  santa: '点击红白棚顶上露出来的靴子',
  doctor: '点击戴听诊器的雪人',
  consort: '点击出宫的娘娘',
  builder: '点击戴安全帽的工人',
  teacher: '点击戴眼镜的老师',
  pupil: '点击老师旁边的纸箱',
  emperor: '点击提购物袋的金像',
  beauty: '点击闭眼嘟嘴的冰雕',
  boss: '点击阿姨身后的老板',
  granny: '点击拿鱼挡着脸的奶奶',
  prisoner: '点击戴老虎头套的犯人',
  girl: '点击拿红包的女孩',
  sporty: '点击流口水的运动员',
  aunt: '点击背着背篓的阿姨',
  ghost: '点击来凑热闹的女鬼',
  boy: '点击头上套着灯笼的男孩',
});
/** It leans on her back when somebody has lifted it. */
const openLid = picture('lid', { at: [people.aunt.at[0] + 34, -372], size: 138, angle: -24, hidden: true });

/**
 * The 27 of the title are the 22 of the crowd plus flyer, thief, scholar, baby and son; whoever
 * adds or removes a target must change the title as well. The son starts hidden and comes last,
 * because the lid over him opens only after his mother has been found.
 */
export default findTargets({
  id: 24866,
  name: '年货集市找人',
  title: '找到27个人',
  closes: 'son',
  levelType: '找茬',
  TimerNum: 60,
  messageAt: [0, -610],
  lines: {
    start: ['', '大喇叭在喊，谁家儿子丢集上了'],
    start_2: ['', '摊上的西瓜，刚才打了个嗝'],
    flyer: ['', '先别找人，先把我弄下来'],
    thief: ['', '石狮子放假，我替它一天'],
    scholar: ['', '放榜了再叫我'],
    baby: ['', '别敲，我没熟'],
    grandpa: ['', '老伴说就买根葱，三小时了'],
    cook: ['', '包子蒸太大，先放下歇会儿'],
    officer: ['', '屋顶那个我盯半天了，不敢爬'],
    bride: ['', '婚先等等，白菜正称着呢'],
    farmer: ['', '站着吓麻雀，一小时十块'],
    nurse: ['', '打针的时候咋没人排队'],
    santa: ['', '坏了，过错节了，先装会儿棚子'],
    doctor: ['', '过年不看病，我是雪人'],
    consort: ['', '皇上说他在批奏折'],
    builder: ['', '我搭的棚子，上头睡人都不塌'],
    teacher: ['', '放假了，可我忍不住想点名'],
    pupil: ['', '小声点，老师就在旁边'],
    emperor: ['', '朕是财神像，娘娘走了没'],
    beauty: ['', '拍好没，我真快冻成冰雕了'],
    boss: ['', '年终奖呀，太吵了，听不见'],
    granny: ['', '葱没买，买了鱼，躲老头子呢'],
    prisoner: ['', '穿条纹的，就不能是老虎吗'],
    girl: ['', '红包归我妈，红包皮归我'],
    sporty: ['', '闻着香味跑来的，衣服都忘穿了'],
    aunt: ['', '借过，我找人，腰都找弯了'],
    ghost: ['', '外面这么热闹，我躺不住'],
    boy: ['', '偷吃了糖，当灯笼都没躲过'],
    son: ['', '妈，我的糖葫芦买了没'],
    son_2: ['', '别闹，妈正忙着找儿子呢'],
  },
  vain: {
    gaizishanghua: [
      ['', '篓子里咔嚓咔嚓，谁在啃苹果'],
      ['', '篓盖一顶一顶的，想往上跑'],
    ],
  },
  picture: {
    street: picture(backdrop('ancientStreet', 'festive')),
    stall1: picture(drawProp('stall'), { stands: [-230, -62], scale: 0.5 }),
    balloon: picture('icon:balloon', { at: [-98, 322], size: 90 }),
    loudspeaker: picture('icon:megaphone', { stands: [56, 140], size: 72 }),
    stall2: picture(drawProp('stall', { color: 'green' }), { stands: [235, -62], scale: 0.5 }),
  },
  targets: {
    flyer: {
      what: collage([hanging, 0, 0], ['cloud', 2, 14, 150]),
      found: hanging,
      place: { stands: [-110, 170] },
      tip: '点击气球下面穿鞋的云',
    },
    thief: {
      what: collage(['icon:running-shoe', -26, -60, 44], ['stoneLion', 0, 0, 130], ['icon:running-shoe', 26, -62, 44]),
      found: standee(person('thief', { pose: 'floor' }), 0.4),
      place: { stands: [-270, 140] },
      tip: '点击屋顶上穿球鞋的石狮子',
    },
    scholar: {
      what: standee(person('scholar', { pose: 'floor', mood: 'asleep' }), 0.4),
      place: { stands: [280, 140] },
      tip: '点击右边屋顶上睡觉的书生',
    },
    baby: {
      what: collage(['melon', 0, 0, 88]),
      found: standee(person('baby', { pose: 'floor', mood: 'joy' }), 0.45),
      place: { stands: [222, -2] },
      tip: '点击绿棚摊位上的大西瓜',
    },
    ...(Object.fromEntries(
      Object.entries(found).map(([name, target]) => {
        // Undefined for the 11 people who stand there as themselves. For the other 11 the disguise
        // becomes what is seen at first, and the plain person moves to found, to be shown
        // afterwards.
        const what = DISGUISES[name as keyof typeof people];
        const hidden = what ? { ...target, what, found: target.what } : target;
        // Santa is the one who changes his place: he is found on the roof of the red stall and
        // then stands in the crowd where inCrowd had put him. His box is wide and low, 330 by 58,
        // to fit a man lying down, so he leaves before the sizes for standing people are worked
        // out.
        if (name === 'santa')
          return [name, { ...hidden, place: { at: [-200, 106] }, foundAt: target.place, size: [330, 58] }];
        // The bride gets fixed numbers in place of her computed size. Anybody else keeps the width
        // and gains 20 in height, so a box of 100 by 200 would become 100 by 220.
        const [width, height] = name === 'bride' ? [150, 230] : [target.size![0], target.size![1] + 20]; // hats count, too
        // False for everybody but the aunt, and spreading false adds no key. The lid behind her
        // starts hidden; the level shows it when the closed one is swiped up.
        const behind = name === 'aunt' && { behind: { openLid } };
        // The new size has to follow the spread, or the one from inCrowd would win.
        return [name, { ...hidden, size: [width, height] as const, ...behind }];
      }),
    ) as typeof found),
    son: {
      what: standee(person('boy', { hair: 'tuft', mood: 'joy' }), 0.46),
      place: { stands: [people.aunt.at[0], -558] },
      size: [150, 280],
      tip: '上滑背篓的盖子，|点击背篓里的小孩',
      hidden: true,
      behind: { basket: picture(drawIcon('basket'), { at: [people.aunt.at[0], -479], size: 176 }) },
    },
  },
  // Whoever lifts the lid may take hold of the basket.
  boxes: {
    gaizishanghua: touched(
      [170, 190],
      { at: [people.aunt.at[0], -465] },
      { lid: picture('lid', { at: [0, 51], size: 138 }) },
    ),
  },
});
