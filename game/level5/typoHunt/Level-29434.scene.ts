// A swordsman writes a challenge on an empty stomach, and his rival takes it for an invitation to dinner. He brings the wine.
// Everything that is wrong in the letter can be cooked. What he fights for is missing.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  place: picture(backdrop('forest', 'evening')),
  one: figure(
    person('scholar', {
      color: 'sky',
      mood: 'hungry',
      slots: { hat: { look: 'strawHat' }, sword: { icon: 'draw:sword', at: 'handRight', size: 190 } },
      acts: { animation: 'lookAround' },
    }),
    { at: [-170, -480] },
  ),
  two: figure(
    person('scholar', {
      color: 'plum',
      mood: 'happy',
      slots: { hat: { look: 'strawHat' }, wine: { icon: 'draw:wineJar', at: 'handLeft', size: 120 } },
      acts: { animation: 'wave' },
    }),
    { at: [170, -480] },
  ),
};

export default typoHuntScene({
  id: 29434,
  name: '大侠饿了三天',
  title: '改好大侠的战书',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '战【薯→书】',
    '久【痒→仰】大名，【鸭→压】不住心中怒火。你我之间，【葱→从】来只能有一个第一。',
    '明日午时，【花生→华山】之巅，【粥→周】围无人，你我【饼→并】肩而立，一【煎→剑】定胜负。带好你的剑，不许【炖→遁】走。',
    '【汤→堂】堂大侠，说话算话。输的人请吃【□→十碗面】。',
  ],
  says: [
    '战书，不是战薯，虽然它顶饱',
    '久仰，三天没洗澡是有点痒',
    '压不住，鸭也压不住',
    '从来，跟葱没关系',
    '华山，花生我已经吃完了',
    '周围，没有粥',
    '并肩，没有饼',
    '一剑，煎蛋也行',
    '是遁走，不是炖肉',
    '堂堂，不是汤堂，唉，好想喝汤',
  ],
  gaps: ['long1_touchBox_f29434:show_11'],
  gapTips: ['长按请吃后面的空格'],
  wrong: ['这个字没错，它不好吃', '别点，再点我头晕', '不写了，直接去他家蹭饭'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'man' } },
  lines: {
    start: ['', '三天没吃饭了，帮我看看战书'],
    odd: ['', '最要紧的还空着，手抖没写上'],
    hold: ['', '按住别松，写到吃的我手抖'],
    show_11: ['', '十碗面，输了我就赖账'],
    end: ['talkEnd', '我看的是没改那张，带酒来吃了'],
  },
  messageAt: [-60, -470],
  element: {
    sword: picture('sword', { at: [220, -560], size: 150 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('forest', 'evening')) },
});
