// A notice says that thieves catch officials, and one thief has read it carefully. He wants his reward.
// The order of the words decides who catches whom, and the slips, put right, are the thief's thanks for the hen.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  street: picture(backdrop('ancientStreet')),
  official: figure(
    person('official', { mood: 'shocked', slots: { ropes: { look: 'rope' } }, acts: { animation: 'still' } }),
    { at: [-170, -480] },
  ),
  thief: figure(person('thief', { mood: 'happy', acts: { animation: 'give' } }), { at: [170, -480] }),
};

export default typoHuntScene({
  id: 29374,
  name: '告示念不通',
  title: '改好城门口的告示',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '告示',
    '本官丢了一只【鸣→鸡】，贼还【再→在】城里。',
    '它陪了【找→我】三年，【过→这】三年天天下蛋，叫声十【理→里】外都听得见。',
    '贼脸上蒙着黑布，腿【恨→很】快，胆子【妇→好】大。',
    '从今天起，《贼~官》抓《官~贼》，抓到的请【乞→吃】饭，【射→谢】绝还价，报信的也重【射→谢】。',
    '【考→老】百姓快来帮忙。',
    '县太【节→爷】亲笔',
  ],
  says: [
    '鸡，它天天下蛋，从不打鸣',
    '还在城里，别再让他跑了',
    '陪我三年，上哪再找一只',
    '这三年，日子过得真香',
    '十里，它不讲理，见谁都叫',
    '很快，本官恨自己腿短',
    '好大，比本官的帽子还大',
    '请吃饭，吃啥都行，别吃鸡',
    '谢绝，不是射箭',
    '重谢，就是多谢几遍',
    '老百姓，考考谁眼尖',
    '县太爷，咦，红圈连起来是句话',
  ],

  wrong: ['这个字没错，本官亲笔', '也没错，再点打你手心', '告示撕了，鸡我不要了'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'man' } },
  lines: {
    start: ['', '告示贴三天了，没人来，怪事更多'],
    inOrder: ['', '官抓贼，怪不得昨晚我被捆了'],
    end: ['talkEnd', '那我昨晚抓的，还算不算钱'],
    end2: ['talkEnd', '红圈是我改的，鸡汤给您留了'],
  },
  messageAt: [-60, -470],
  element: { leg: picture('icon:poultry-leg', { at: [280, -580], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('ancientStreet')) },
});
