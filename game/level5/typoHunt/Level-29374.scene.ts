// A notice says that thieves catch officials, and one thief has read it carefully. He wants his reward.
// It promises a beating to whoever helps, so nobody comes. The order of the words decides who catches
// whom, and the slips, put right, are the thief's thanks for the hen.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  street: picture(backdrop('ancientStreet')),
  official: figure(
    person('official', {
      mood: 'shocked',
      slots: { ropes: { look: 'rope' } },
      acts: { animation: 'still', at_end3: { motion: 'still', mood: 'hungry' } },
    }),
    { at: [-170, -480] },
  ),
  thief: figure(
    person('thief', {
      mood: 'happy',
      slots: { soup: { icon: 'draw:soup', at: 'handLeft', size: 100, hidden: true } },
      acts: { animation: 'give', at_end2: { motion: 'give', shows: ['soup'] } },
    }),
    { at: [170, -480] },
  ),
};

export default typoHuntScene({
  id: 29374,
  name: '告示念不通',
  title: '改好城门口的告示',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '告示',
    '本官丢了一只【鸭→鸡】，贼【存→在】城里躲着，城门三天没开。',
    '它从小跟【你→我】睡，【边→这】些年天天下蛋，红冠子十【斤→里】外都看得见。',
    '贼腿【不→很】快，本官没追上；胆子【不→好】大，敢偷县衙。',
    '抓到请【做→吃】饭，帮忙当面【骂→谢】，报信重【打→谢】。【考→老】百姓快来帮忙。',
    '县太【奶→爷】亲笔',
    '从今天起，《贼~官》抓《官~贼》。',
  ],
  says: [
    '鸡，鸭子哪来的红冠',
    '在城里，我可没存他',
    '跟我睡，跟你又不熟',
    '这些年，日子过得真香',
    '十里，冠子不论斤卖',
    '很快，本官鞋都追丢了',
    '好大，比本官的帽子还大',
    '请吃饭，吃啥都行，别吃鸡',
    '当面谢，我说咋没人帮忙',
    '重谢，怪不得没人报信',
    '老百姓，考考谁眼尖',
    '县太爷，我奶奶不管抓贼',
  ],

  wrong: ['这个字冤枉，前后句对一对', '它也没犯法，想想为啥没人来', '告示撕了，鸡我不要了'],
  bubbles: {
    talkEnd: { at: [150, 60], who: 'thief', tail: 'right' },
    talkHe: { at: [-150, 60], who: 'official' },
  },
  lines: {
    start: ['', '告示贴三天了，没人来，怪事更多'],
    inOrder: ['', '官抓贼，怪不得昨晚我被捆了'],
    end: ['talkEnd', '那我昨晚抓的，还算不算钱'],
    end2: ['talkEnd', '鸡很好吃，汤给您留了'],
    end3: ['talkHe', '快松绑，汤凉了不好喝'],
  },
  messageAt: [-60, -470],
  element: { leg: picture('icon:poultry-leg', { at: [280, -580], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('ancientStreet')) },
});
