// Father lies under the sink and has a word about whatever he is handed, while the water rises. Then the neighbour from below
// comes up, with a snorkel.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, counter, figure, group, picture, triesLeft } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

/**
 * come1 to come8 belong to the eight turns by number, all hidden at one spot and all 120 in size,
 * since no call passes another. Names are written differently here and in the slots of a person:
 * carried takes icon:wrench and a plain rubberDuck, while a slot takes a plain wrench and
 * draw:rubberDuck. So a thing that ends up in somebody's hand is named twice, with the prefix the
 * other way round, as come2 and the baby's after_2 are. The telephone even changes its picture,
 * from telephone to telephone-receiver.
 */
const thing = (what: Parameters<typeof carried>[0], size = 120) => carried(what, { at: [0, -575], size, hidden: true });
/**
 * A tile of 64 by 64 in faint blue, with a white strip of 5 along the top for the surface. flood
 * stretches it to 820 by 700, so the strip grows to about 55 (5 * 700 / 64). The anchor puts the
 * given point on the top edge: step 1 has its surface at -478 + 15 = -463, step 8 at -478 + 120 =
 * -358, above the -430 where the grandparents and the mother stand. The tile must stay
 * see-through, as the floods come after the people in the game and lie over them.
 */
const water = drawing(
  () => rect(0, 0, 64, 64, '#4fb4ee', 0, 'opacity=".2"') + rect(0, 0, 64, 5, '#ffffff', 0, 'opacity=".5"'),
);
/** Each time a little higher. */
const flood = (step: number) => ({
  [`after_${step}`]: picture(water, { at: [0, -478 + step * 15], anchor: [0.5, 1], size: [820, 700], hidden: true }),
});

/**
 * The number of a turn ties its parts together: turn 4, the fishing rod, has come4, the slot
 * after_4 in grandfather's hand, a slipper in the group after_4, and a flood. The floods need a
 * group of their own because the game already has the keys after_4 and after_6, and spreading the
 * same keys beside them would make one replace the other. A turn's misses hold answers for certain
 * places, such as grandfather for the duck, since he lacks teeth too; the miss_ lines go by place
 * alone. Every line is father's, so one bubble is enough.
 */
export default eventScene({
  id: 29587,
  name: '递东西被吐槽',
  title: '把东西递给用得上的人',
  loses: { at: 'end' },
  levelType: '动脑',
  view: { at: [0, -260], width: 740 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    dad: { at: [-250, -200], who: 'dadSk' },
  },
  ...inTurn(
    [
      {
        to: 'dadBox',
        asks: ['dad', '扳手？总算拿对一回'],
        tips: '拖动扳手给水槽下的爸爸',
        says: ['dad', '拧紧了，楼下敲什么管子'],
      },
      {
        to: 'babyBox',
        asks: ['dad', '鸭子？谁还没长牙给谁'],
        tips: '拖动鸭子给宝宝',
        says: ['dad', '行，他有伴了，我还没有'],
        misses: { grandpaBox: ['dad', '爸那是掉的，不是没长'] },
      },
      {
        to: 'grannyBox',
        asks: ['dad', '雨伞？我妈还以为下雨了'],
        tips: '拖动雨伞给奶奶',
        says: ['dad', '妈，那不是雨，是我拧的'],
        misses: { mumBox: ['dad', '那是你妈，不是我妈'] },
      },
      {
        to: 'grandpaBox',
        asks: ['dad', '鱼竿？我爸说水里有大的'],
        tips: '拖动鱼竿给爷爷',
        says: ['dad', '爸，别收线，那是我的拖鞋'],
        misses: { dadBox: ['dad', '我是你爸，不是我爸'] },
      },
      {
        to: 'dadBox',
        asks: ['dad', '胶带？哪儿冒水缠哪儿'],
        tips: '拖动胶带给爸爸',
        says: ['dad', '缠住了，缠的是我手'],
      },
      {
        to: 'grandpaBox',
        asks: ['dad', '水桶？谁有收获给谁'],
        tips: '拖动水桶给爷爷',
        says: ['dad', '爸，两只拖鞋够了，楼下咋不敲了'],
        misses: { mumBox: ['dad', '她没收获，就一肚子火'], dadBox: ['dad', '我拖鞋都没了，哪来的收获'] },
      },
      {
        to: 'catBox',
        asks: ['dad', '救生圈？谁爱吃鱼不会水'],
        tips: '拖动救生圈给小猫',
        says: ['dad', '猫都有救生圈，我有啥'],
        misses: { grandpaBox: ['dad', '你爷爷会游，他就是爱钓'], dadBox: ['dad', '我会水，水管也会修'] },
      },
      {
        to: 'mumBox',
        asks: ['dad', '电话？谁从头到尾没信过我'],
        tips: '拖动电话给妈妈',
        says: ['dad', '别打别打，我马上就修好了'],
      },
    ],
    {
      start: ['dad', '不用请人，水管我会修'],
      start2: ['dad', '给我递东西就行，错一样顶三样'],
      miss_dadBox: ['dad', '我要这个干嘛，炒菜吗'],
      miss_babyBox: ['dad', '别给他，他见啥咬啥'],
      miss_grannyBox: ['dad', '别给奶奶，她腰不好'],
      miss_grandpaBox: ['dad', '别给爷爷，他光盯着水看'],
      miss_mumBox: ['dad', '别给她，她正等着骂我'],
      miss_catBox: ['dad', '别给猫，它忙着躲水'],
      spent: ['dad', '这一下顶三下，后面递对也没用'],
      lose: ['dad', '越帮越忙，你去写作业'],
      win: ['dad', '楼下的，您怎么游上来了'],
      win2: ['dad', '不用谢，您家水管也归我修'],
    },
  ),
  game: {
    kitchen: picture(backdrop('kitchen')),
    gui: picture(drawProp('cupboard', { open: 1, inside: [], color: '#8fc4ae' }), { stands: [-235, -262], size: 250 }),
    guan: picture('pipe', { at: [-235, -190], size: 90 }),
    lou: picture('icon:sweat-droplets', { at: [-235, -250], size: 56, angle: 180 }),
    tries: triesLeft(3, [0, 396], '剩余错误次数:'),
    progressText: counter([196, 418]),
    catSk: figure(
      animal('cat', {
        mood: 'scared',
        acts: { at_7: { motion: 'idle', mood: 'joy' } },
        slots: { after_7: { icon: 'ring-buoy', at: 'chest', size: 190, hidden: true } },
      }),
      {
        at: [125, -38],
        scale: 0.36,
      },
    ),
    dadSk: figure(
      person('father', {
        pose: 'lie',
        shoes: 'none',
        mood: 'bored',
        acts: { at_lose: { motion: 'idle', mood: 'angry' }, at_win: { motion: 'idle', mood: 'joy' } },
        slots: {
          after_1: { icon: 'wrench', at: 'handLeft', hidden: true },
          after_5: { icon: 'draw:tape', at: 'handRight', hidden: true },
        },
      }),
      { at: [-200, -400], scale: 0.5 },
    ),
    babySk: figure(
      person('baby', { mood: 'joy', slots: { after_2: { icon: 'draw:rubberDuck', at: 'handLeft', hidden: true } } }),
      { at: [-40, -450], scale: 0.56 },
    ),
    grannySk: figure(
      person('oldWoman', {
        mood: 'worried',
        slots: { after_3: { icon: 'umbrella', size: 190, hidden: true } },
        acts: { at_3: { motion: 'holdUp', mood: 'happy', shows: ['after_3'] } },
      }),
      { at: [60, -430], scale: 0.62 },
    ),
    mumSk: figure(
      person('mother', {
        mood: 'angry',
        slots: {
          after_8: { icon: 'telephone-receiver', at: 'handRight', size: 70, dy: 14, hidden: true },
        },
        acts: { at_8: { motion: 'phone', mood: 'angry' } },
      }),
      { at: [300, -430], scale: 0.62 },
    ),
    grandpaSk: figure(
      person('oldMan', {
        mood: 'happy',
        slots: {
          teeth: { look: 'missingTeeth' },
          after_4: { icon: 'draw:fishingRod', at: 'handRight', size: 190, hidden: true },
          after_6: { icon: 'bucket', at: 'handLeft', size: 110, hidden: true },
        },
      }),
      { at: [200, -430], scale: 0.62 },
    ),
    after_4: group({ before_6: picture('slipper', { at: [288, -322], size: 28, angle: 170 }) }, { hidden: true }),
    after_6: group(
      {
        tuo1: picture('slipper', { at: [130, -322], size: 26, angle: 8 }),
        tuo2: picture('slipper', { at: [154, -322], size: 26, angle: -10 }),
      },
      { hidden: true },
    ),
    floods: group({
      ...flood(1),
      ...flood(2),
      ...flood(3),
      ...flood(4),
      ...flood(5),
      ...flood(6),
      ...flood(7),
      ...flood(8),
    }),
    after_win: group(
      {
        diver: figure(
          person('man', {
            wears: 'shorts',
            mood: 'bored',
            slots: { mask: { icon: 'diving-mask', at: 'face', size: 120 } },
          }),
          { at: [-30, -860], scale: 0.7 },
        ),
      },
      { hidden: true },
    ),
    dadBox: touched([250, 320], { at: [-230, -300] }),
    babyBox: touched([110, 180], { at: [-40, -360] }),
    grannyBox: touched([120, 310], { at: [60, -280] }),
    grandpaBox: touched([130, 310], { at: [196, -280] }),
    mumBox: touched([110, 320], { at: [308, -280] }),
    catBox: touched([150, 150], { at: [125, 20] }),
    come1: thing('icon:wrench'),
    come2: thing('rubberDuck'),
    come3: thing('icon:umbrella'),
    come4: thing('fishingRod'),
    come5: thing('tape'),
    come6: thing('icon:bucket'),
    come7: thing('icon:ring-buoy'),
    come8: thing('icon:telephone'),
  },
});
