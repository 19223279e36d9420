// She has a party tonight and comes out of the bedroom nine times to ask how she looks. In the end she wears the first one.

import { byItself, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const wife = person('woman', {
  wears: 'sundress',
  color: 'red',
  hair: 'long',
  mood: 'happy',
  slots: {
    hat: { look: 'strawHat', hidden },
    glasses: { look: 'sunglasses', hidden },
    scarf: { look: 'scarf', color: 'wine', hidden },
    curlers: { look: 'curlersHat', hidden },
    mask: { look: 'mask', hidden },
    cape: { look: 'cape', hidden },
    beanie: { look: 'beanieHat', hidden },
    bag: { icon: 'backpack', at: 'handRight', size: 130, hidden },
    flower: { look: 'wreathHat', hidden },
  },
  acts: {
    walk: 'walk',
    while_1: { motion: 'handsOnHips', mood: 'smug', shows: ['hat'] },
    while_2: { motion: 'handsOnHips', mood: 'smug', shows: ['glasses'] },
    while_3: { motion: 'shake', mood: 'shy', shows: ['scarf'] },
    while_4: { motion: 'lookAround', mood: 'shocked', shows: ['curlers'] },
    while_5: { motion: 'still', mood: 'neutral', shows: ['mask'] },
    while_6: { motion: 'dance', mood: 'joy', shows: ['cape'] },
    while_7: { motion: 'hop', mood: 'joy', shows: ['beanie'] },
    while_8: { motion: 'nod', mood: 'happy', shows: ['bag'] },
    while_9: { motion: 'happy', mood: 'love', shows: ['flower'] },
    at_win: { motion: 'think', mood: 'worried' },
    at_win2: { motion: 'happy', mood: 'joy' },
    at_lose: { motion: 'lookAround', mood: 'love' },
  },
});
const husband = person('man', {
  wears: 'suit',
  mood: 'sleepy',
  acts: {
    animation: { motion: 'idle', mood: 'sleepy' },
    while: { motion: 'thumbsUp', mood: 'joy' },
    at_win3: { motion: 'faint', mood: 'dizzy', loop: false },
  },
});

export default propBoxScene({
  id: 31512,
  name: '她每次来都变样',
  title: '陪老婆试完九样',
  levelType: '变美',
  counts: true,
  view: { at: [0, 25], width: 740 },
  bubbles: { talk1: { at: [170, 205], tail: 'right', voice: 'woman' }, talk2: { at: [-210, 195], voice: 'man' } },
  lines: {
    start: ['talk1', '老公，我就配一样，马上走'],
    start2: ['talk2', '好，我鞋都穿好了'],
    lose: ['talk1', '呀，这是谁，让我再看看'],
    back_1: ['talk1', '进门会顶到灯，换一个'],
    back_2: ['talk1', '晚上戴它，我把你认成柜子'],
    back_3: ['talk1', '太热了，又不是去滑雪'],
    back_4: ['talk1', '那是卷头发的，你咋不说'],
    back_5: ['talk1', '脸绷着，我笑不出来'],
    back_6: ['talk1', '下楼踩着了，差点真飞了'],
    back_7: ['talk1', '耳朵听不见，你刚才夸我没'],
    back_8: ['talk1', '太能装了，我把枕头也带上了'],
    back_9: ['talk1', '蜜蜂跟了我一路'],
    win: ['talk1', '都不太对，还差点啥'],
    win2: ['talk1', '算了，还是第一套，啥也不戴'],
    win3: ['talk2', '老婆，派对昨天结束的'],
  },
  vain: { area_man: ['talk2', '我就这一身，给她'], else: ['talk1', '这个跟裙子不搭'] },
  steps: [
    { id: 1, tips: '拖动草帽给女人', says: ['talk1', '好看吗，不许只说好看'] },
    { id: 2, tips: '拖动墨镜给女人', says: ['talk1', '像明星吧，咦，你在哪'] },
    { id: 3, tips: '拖动围巾给女人', says: ['talk1', '有气质，就是脖子没了'] },
    { id: 4, tips: '拖动卷发筒给女人', says: ['talk1', '这帽子挺新潮的'] },
    { id: 5, tips: '拖动面膜给女人', says: ['talk1', '别逗我，说话会掉'] },
    { id: 6, tips: '拖动披风给女人', says: ['talk1', '我觉得我能救人'] },
    { id: 7, tips: '拖动毛线帽给女人', says: ['talk1', '显小，我今年十八'] },
    { id: 8, tips: '拖动书包给女人', says: ['talk1', '青春回来了，作业没写'] },
    { id: 9, tips: '拖动花环给女人', says: ['talk1', '我像不像春天'] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能拖动镜子给女人', says: ['talk1', '哎，镜子在这儿呀'] },
  ],
  game: {
    room: picture(backdrop('bedroom', 'evening')),
    husbandSk: figure(husband, { at: [-220, -325], scale: 0.95 }),
    area_man: area([190, 430], { at: [-230, -110] }),
    mainRole: figure(wife, { at: [170, -325], scale: 0.97 }),
    area_role: area([230, 430], { at: [165, -110] }),
    list: onTwoShelves({
      propBox_3: ['icon:scarf', '围巾'],
      propBox_8: ['icon:backpack', '书包'],
      propBox_1: ['icon:womans-hat', '草帽'],
      propBox_10: ['mirror', '镜子'],
      propBox_6: ['cloak', '披风'],
      propBox_4: [byItself({ look: 'curlersHat' }), '卷发筒'],
      propBox_9: [byItself({ look: 'wreathHat' }), '花环'],
      propBox_2: ['icon:sunglasses', '墨镜'],
      propBox_7: [byItself({ look: 'beanieHat' }), '毛线帽'],
      propBox_5: ['sheetMask', '面膜'],
    }),
  },
});
