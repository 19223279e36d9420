// Ten floors up, two balconies, and the soy sauce is on the wrong one.
// It travels in a pair of trousers. Their front doors are side by side.

import { dot, line, path, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onShelf, picture, story } from '../../../workshop/kit/index.ts';

const hidden = true;
const FLOOR = -225;

/** With nothing on its hook: the cat would stay. */
const rod = drawing(
  () =>
    line('44,72 -40,-72', '#8a5c47', 10) +
    dot(26, 42, 12, '#8f8aa0') +
    line('-40,-72 -40,6', '#8f8aa0', 4) +
    path('M-40 6V22Q-40 36 -28 36T-18 24', 'none', 'stroke="#5b6478" stroke-width="6" stroke-linecap="round"'),
  () => ({ x: -46, y: -78, width: 96, height: 156 }),
);

const aunt = person('oldWoman', {
  mood: 'worried',
  slots: {
    pan: { icon: 'draw:pan', at: 'handRight', size: 150, drawn: { inside: ['meat-on-bone'] } },
    sauce: { icon: 'draw:sauceBottle', at: 'handLeft', size: 100, hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'worried' },
    at_8: { motion: 'nod', mood: 'joy', shows: ['sauce'] },
    at_9: { motion: 'cry', mood: 'cry', hides: ['pan'] },
    at_win: { motion: 'idle', mood: 'happy', shows: ['sauce'] },
    at_win2: { motion: 'idle', mood: 'shocked', shows: ['sauce'] },
  },
});
const neighbour = person('oldMan', {
  color: 'navy',
  mood: 'happy',
  slots: {
    bowl: { icon: 'draw:bowl', at: 'handRight', size: 90, hidden },
    rod: { icon: rod, at: 'handLeft', size: 190, grip: [0.9, 0.9], hidden },
  },
  acts: {
    animation: { motion: 'wave', mood: 'happy' },
    at_5: { motion: 'pull', mood: 'worried', shows: ['rod'] },
    at_8: { motion: 'clap', mood: 'joy', hides: ['rod'] },
    at_9: { motion: 'still', mood: 'shocked' },
  },
});
const guest = person('oldMan', {
  color: 'navy',
  mood: 'hungry',
  slots: { bowl: { icon: 'draw:bowl', at: 'handRight', size: 90 } },
  acts: { animation: { motion: 'idle', mood: 'hungry' } },
});
const cat = animal('cat', { mood: 'happy', acts: { animation: 'idle', walks: 'walk', at_8: 'happy' } });

/** A house of many floors, as wide as a balcony, whose door stands open. */
const house = drawing(
  () =>
    rect(0, 0, 212, 1800, '#ecd0b4') +
    repeat(5, i => rect(30, 60 + i * 440, 152, 250, '#9ed4ea', 6) + rect(102, 60 + i * 440, 8, 250, '#ffffff')),
  () => ({ x: 0, y: 0, width: 212, height: 1800 }),
);
const railing = drawing(
  () =>
    repeat(9, i => rect(8 + i * 25, 0, 8, 110, '#8a5f4a')) +
    rect(0, 0, 224, 14, '#a8744c', 6) +
    rect(0, 104, 224, 34, '#c99a72', 4),
  () => ({ x: 0, y: 0, width: 224, height: 138 }),
);
const rope = drawing(
  () => rect(0, 0, 400, 7, '#7a5a6a', 3),
  () => ({ x: 0, y: 0, width: 400, height: 7 }),
);

export default story({
  id: 25150,
  name: '隔空借瓶酱油',
  title: '把对面的酱油运过来',
  loses: { at: 1 },
  levelType: '动脑',
  view: { at: [0, -60], width: 740 },
  sounds: { e1: { sound: 'swipe' }, e2: { sound: 'wind' }, e3: { sound: 'cat' }, e4: { sound: 'glass' } },
  bubbles: {
    talkWang: { at: [-285, 190], who: 'nv' },
    talkNear: { at: [-190, 160], who: 'after_win2' },
    talkLi: { at: [285, 190], who: 'nan', tail: 'right' },
  },
  lines: {
    start: ['talkWang', '老李，酱油借我，锅等不了'],
    start2: ['talkLi', '有，你家排骨，我家门口都闻得见'],
    warn_move4: ['talkWang', '别扔呀，上回的鸡蛋我拿脸接的'],
    no_1: ['talkWang', '绳子上还晾着衣服呢'],
    no_2: ['talkLi', '光一根绳子，酱油坐哪儿'],
    no_3: ['talkLi', '裤子没挂稳，得勾住'],
    no_4: ['talkLi', '酱油还没上车呢'],
    no_5: ['talkWang', '先把裤子从他那边拉出来'],
    no_6: ['talkLi', '鸽子坐在绳上，不让路'],
    no_7: ['talkWang', '离我还远，要是来阵风就好了'],
    win: ['talkWang', '倒上了，真香，谢谢老李'],
    win2: ['talkWang', '等等，你怎么从门口进来了'],
    win3: ['talkNear', '咱俩住隔壁，我来吃排骨'],
  },
  vain: {
    before_1: { RSlide1: ['talkWang', '衣服往他那边推推，让条路'], move4: 'no_1' },
    before_2: { move4: 'no_2', after_1: { sheng: { move3: ['talkLi', '光有衣架，酱油往哪儿坐'] } } },
    before_3: { move4: 'no_3' },
    cat: { move8: ['talkLi', '别喂它，鱼放远点它才走'], else: ['talkLi', '它只听鱼的'] },
    sheng: { move5: ['talkLi', '钩绳子没用，钩裤子'] },
    move9: ['talkLi', '篮子没底，去年漏过一只鸡'],
    move10: ['talkWang', '面包留着，一会儿蘸汤'],
    gezi: { move10: ['talkLi', '吃完也不走，它就怕天黑'], else: ['talkLi', '它不饿，它就是怕天黑'] },
    after_7: { kuzi: ['talkLi', '还差一截，能走绳子的就它闲着'] },
    after_6: { kuzi: 'no_7' },
    after_5: { kuzi: 'no_6' },
    kuzi: ['talkLi', '光推不动，得有东西够着'],
    nv: ['talkWang', '我要酱油，别的我都有'],
    nan: { brought: ['talkLi', '给我干啥，往绳子上挂呀'] },
    else: ['talkWang', '快点，排骨要变黑骨了'],
  },
  steps: [
    { id: 1, tips: '右滑绳子上的衣服', says: ['talkWang', '衣服靠边，酱油先过'] },
    { id: 2, tips: '拖动裤子到晾衣绳', says: ['talkLi', '两条裤腿，正好两个座'] },
    { id: 3, tips: '拖动晾衣架到裤子', says: ['talkLi', '勾住了，我家门口越来越香了'] },
    { id: 4, tips: '拖动酱油到裤子', says: ['talkLi', '坐稳了，就是不会自己走'] },
    { id: 5, tips: '拖动鱼竿到裤子', says: ['talkWang', '走一半不走了，前面有鸽子'] },
    { id: 6, tips: '双击雨伞', says: ['talkLi', '伞一开，鸽子以为天黑了'] },
    {
      id: 7,
      tips: '长按风扇',
      says: [
        ['talkWang', '裤子吃饱了风，跑得真快'],
        ['talkLi', '还差一截，能走绳子的就它闲着'],
      ],
    },
    { id: 8, tips: '拖动鱼到王姨那头的绳子', says: ['talkLi', '猫顺路送货，一条鱼起送'] },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能拖动酱油给王姨',
      says: ['talkWang', '味道有了，锅没了'],
    },
  ],
  game: {
    sky: picture(backdrop('rooftop'), { at: [0, -380], scale: 1.43 }),
    scene: group({
      houseLeft: picture(house, { at: [-275, -80] }),
      houseRight: picture(house, { at: [275, -80] }),
      sheng: area([400, 120], { at: [0, 80] }, { rope: picture(rope, { at: [0, 20] }) }),
      near: area([310, 330], { at: [-200, -20] }),
      nv: figure(aunt, { at: [-285, FLOOR], scale: 0.78 }),
      after_win2: figure(guest, { at: [-190, FLOOR], scale: 0.7, hidden }),
      li: group({ before_win2: group({ nan: figure(neighbour, { at: [290, FLOOR], scale: 0.78 }) }) }),
      gezi: picture('icon:dove', { at: [-65, 130], size: 90, hidden }),
      RSlide1: area(
        [250, 160],
        { at: [0, 35] },
        {
          one: picture('icon:t-shirt', { at: [-70, 26], size: 120 }),
          two: picture('icon:dress', { at: [65, 5], size: 120 }),
        },
      ),
      kuzi: group(
        {
          bottle: picture('sauceBottle', { at: [18, 75], size: 90, hidden }),
          pants: picture('icon:jeans', { size: 130 }),
          hook: picture('coatHanger', { at: [0, 75], size: 110, hidden }),
        },
        { at: [60, 25], size: [130, 150], hidden },
      ),
      cat: figure(cat, { at: [205, -120], scale: 0.42 }),
      yu: picture('icon:fish', { at: [-150, 130], size: 70, hidden }),
      after_9: picture(drawProp('shards', { color: '#5a2a20' }), { stands: [-205, -222], size: 90, hidden }),
      railLeft: picture(railing, { at: [-270, -195] }),
      railRight: picture(railing, { at: [270, -195] }),
      move4: picture('sauceBottle', { stands: [185, -130], size: 60 }),
      doubleClick6: picture('icon:closed-umbrella', { at: [235, -285], size: 120 }),
      san: picture('icon:umbrella', { at: [-70, 185], size: 170, hidden }),
      longClick7: picture('fan', { stands: [338, -132], size: 84 }),
      feng: picture('wind', { at: [150, 40], size: 160, hidden }),
      list: onShelf({
        move2: ['icon:jeans', '裤子'],
        move3: ['coatHanger', '晾衣架'],
        move5: [rod, '鱼竿'],
        move8: ['icon:fish', '鱼'],
        move9: ['icon:basket', '篮子'],
        move10: ['icon:bread', '面包'],
      }),
    }),
  },
});
