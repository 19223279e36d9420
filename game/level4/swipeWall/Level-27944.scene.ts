// Two ghosts ask a man eight questions at night, and would like to hear something nice. He is
// more afraid of being late: work starts at eight. In the end so are they.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

/**
 * Lets the options below say { hidden } in shorthand. Here it marks what is not there from the
 * beginning: the scratches, which wait for the line start_2, and the page for a lost game, which
 * lies over the won one in s2.
 */
const hidden = true;
/**
 * One description serves the start page, the view, the questions and both endings, so a change to
 * his hair or hoodie shows in each of them. The keys in acts are tied to the keys in lines:
 * at_won_2 is how he looks while won_2 is spoken, even though that line belongs to the ghosts. A
 * line that is renamed needs its act renamed too. The backpack hangs behind him as a slot and so
 * comes along wherever he is drawn.
 */
const man = person('man', {
  hair: 'spiky',
  wears: 'hoodie',
  color: 'orange',
  mood: 'scared',
  slots: { bao: { icon: 'backpack', at: 'behind', size: 210 } },
  acts: {
    gaoxing: { motion: 'nod', mood: 'joy' },
    at_start: { motion: 'lookAround', mood: 'worried' },
    at_start_2: { motion: 'scared', mood: 'scared' },
    at_there: { motion: 'scared', mood: 'scared' },
    at_over: { motion: 'wipe', mood: 'happy' },
    at_won: { motion: 'point', mood: 'sleepy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'think', mood: 'bored' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'still', mood: 'cry' },
  },
});
/**
 * Builds a new person for each call, and the argument decides nothing but the hair: 'she' gets it
 * long, 'he' gets it short, both black. The acts are shared, so the two of them turn shy at a
 * right answer and angry at a wrong one together, whichever of them asked. In at_won they are
 * shocked already while he speaks of eight o'clock, and in at_won_2 they are scared as they say so
 * themselves.
 */
const ghost = (gender: 'she' | 'he') =>
  person('ghost', {
    hair: gender === 'she' ? 'long' : 'short',
    hairColor: 'black',
    acts: {
      animation: { motion: 'float', mood: 'neutral' },
      at_there: { motion: 'float', mood: 'happy' },
      at_right: { motion: 'float', mood: 'shy' },
      at_wrong: { motion: 'no', mood: 'angry' },
      at_over: { motion: 'float', mood: 'happy' },
      at_won: { motion: 'float', mood: 'shocked' },
      at_won_2: { motion: 'scared', mood: 'scared' },
      at_lost: { motion: 'haunt', mood: 'joy' },
      at_lost_2: { motion: 'float', mood: 'joy' },
    },
  });

/**
 * The answers have to stay in step with the list in Level-27944.play.ts: the seventh step has a
 * third choice behind 'double' with stands 'left', and is 'double, left' there. Names tie the rest
 * together. The line in next of the first step is next_1, and goes moves nangui nearer on it, from
 * [330, -330] to [285, -480]. On won_3 both ghosts flee 385 to the side, from 235 to 620. Bubbles
 * for the endings name two figures in who, because the lost page has figures of its own.
 */
export default dressUpScene({
  id: 27944,
  name: '答错被诡抓走',
  title: '说点好听的再走',
  levelType: '动脑',
  who: 'nan',
  copies: ['jiesuan_nan', 'pai_nan'],
  view: {
    at: [0, -155],
    width: 740,
    of: {
      house0: picture(backdrop('hauntedHouse', 'creepy')),
      nvgui0: figure(ghost('she'), { at: [-270, -430], scale: 0.82 }),
      nangui0: figure(ghost('he'), { at: [270, -430], scale: 0.82 }),
      nan0: figure(man, { at: [0, -560] }),
    },
  },
  bubbles: {
    nan_talk: { at: [0, 0] },
    nv_talk: { at: [-240, 0], voice: 'woman', who: 'nvgui' },
    gui_talk: { at: [240, 0], tail: 'right', voice: 'man', who: 'nangui' },
    nv_talk2: { at: [-230, 30], who: ['nvgui3', 'nvgui2'], voice: 'woman', mood: 'happy' },
    nan_talk2: { at: [0, 20], who: ['pai_nan', 'jiesuan_nan'] },
  },
  speaks: 'nan_talk',
  puffs: 'never',
  endsEarly: true,
  lands: 175,
  pages: {
    start: {
      ye: picture(backdrop('forest', 'night')),
      lu: figure(man, { at: [0, -560] }),
      after_start_2: picture(drawProp('scratches', { color: 'white' }), { at: [-215, -190], size: 330, hidden }),
    },
  },
  goes: {
    next_1: { nangui: [285, -480] },
    won_3: { nvgui2: [-620, -300], nangui2: [620, -300] },
  },
  lines: {
    start: ['nan_talk', '加班到半夜，近路好黑呀'],
    start_2: ['nan_talk', '谁，谁在我眼前乱挠'],
    there: ['nv_talk', '答对八题放你走，答错留下打麻将'],
    there_2: ['nan_talk', '我，我不会打麻将'],
    there_3: ['nan_talk', '快问吧，我明早还得上班'],
    over: ['nv_talk', '八题答完了，我俩商量一下'],
    won: ['nan_talk2', '慢慢商量，我明早八点打卡'],
    won_2: ['nv_talk2', '八点，太吓人了，快跑'],
    won_3: ['nan_talk2', '跑啥，我还没说周六呢'],
    lost: ['nv_talk2', '坐吧小哥哥，先打一百年'],
    lost_2: ['nan_talk2', '那能帮我请个假不'],
    nothing: ['nv_talk', '不说话，是嫌我们丑吗'],
  },
  steps: [
    {
      asks: ['nv_talk', '小哥哥，你看我美不美'],
      left: ['有点显老', 'icon:older-person', '姐，你看着像五百岁'],
      right: ['美得不像人', 'icon:smiling-face-with-heart-eyes', '美，美得都不像人了'],
      next: [['gui_talk', '我耳朵背，凑近点听']],
      answer: 'right',
    },
    {
      asks: ['gui_talk', '兄弟，你说我吓不吓人'],
      left: ['头发吓竖了', 'head', '吓人，头发都让你吓竖了'],
      right: ['没我妈吓人', 'icon:straight-ruler', '还行吧，没我妈看成绩单吓人'],
      answer: 'left',
    },
    {
      asks: ['nv_talk', '我家是不是有点冷'],
      left: ['冻死了', 'icon:cold-face', '冻死，啊不是，我没说那个字'],
      right: ['省空调', 'airConditioner', '凉快，一年省不少电费'],
      answer: 'right',
    },
    {
      asks: ['gui_talk', '明晚我相亲，穿啥颜色'],
      left: ['白的', 'icon:lab-coat', '白的，你穿白的飘着好看'],
      right: ['红得像外卖', outfit('top', { color: 'red', collar: 'white' }), '红的，像来送外卖的'],
      answer: 'left',
    },
    {
      asks: ['nv_talk', '打麻将二缺二，你来不来'],
      left: ['打到天亮', 'icon:sunrise', '来，咱们一直打到出太阳'],
      right: ['先欠着', 'icon:calendar', '先欠着，我回家取钱'],
      answer: 'right',
    },
    {
      asks: ['gui_talk', '你们那边，房子还贵吗'],
      left: ['没你家大', 'icon:houses', '贵，还没你家院子大'],
      right: ['比你家值钱', 'icon:money-bag', '贵，一间厕所够换你家一座山'],
      answer: 'left',
    },
    {
      asks: ['nv_talk', '留个电话吧，左边的能再想想'],
      left: ['我的电话', 'icon:mobile-phone', '这下好，天天半夜有人找我'],
      right: ['我家地址', 'icon:house', '完了，她说今晚就搬来'],
      third: ['老板的电话', 'icon:telephone', '这是我老板，半夜打他准在'],
      opening: 'double',
      stands: 'left',
      answer: 'third',
    },
    {
      asks: ['gui_talk', '最后一题，你怕不怕我们'],
      left: ['更怕迟到', 'icon:alarm-clock', '怕，可我更怕迟到'],
      right: ['一点不怕', 'icon:smiling-face-with-sunglasses', '不怕，加班比你俩吓人'],
      answer: 'left',
    },
  ],
  s1: {
    house: picture(backdrop('hauntedHouse', 'creepy')),
    nvgui: figure(ghost('she'), { at: [-290, -505], scale: 0.7 }),
    nangui: figure(ghost('he'), { at: [330, -330], scale: 0.62 }),
    nan: figure(man, { at: [0, -560] }),
  },
  s2: {
    house2: picture(backdrop('hauntedHouse', 'creepy')),
    nvgui2: figure(ghost('she'), { at: [-235, -500], scale: 0.95 }),
    nangui2: figure(ghost('he'), { at: [235, -500], scale: 0.95 }),
    jiesuan_nan: figure(man, { at: [0, -560] }),
    page_lost: group(
      {
        wu: picture(backdrop('room', 'creepy')),
        nvgui3: figure(ghost('she'), { at: [-230, -400], scale: 0.9 }),
        nangui3: figure(ghost('he'), { at: [230, -400], scale: 0.9 }),
        pai_nan: figure(man, { at: [0, -420], scale: 0.92 }),
        zhuo: picture('roundTable', { stands: [0, -640], size: 620 }),
        pai: picture('icon:mahjong-red-dragon', { at: [-90, -400], size: 90 }),
        pai2: picture('icon:mahjong-red-dragon', { at: [80, -410], size: 90 }),
      },
      { hidden },
    ),
  },
});
