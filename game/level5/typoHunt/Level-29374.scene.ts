// A notice says that thieves catch officials, and one thief has read it carefully. He wants his reward.
// The order of the words decides who catches whom.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture, standee } from '../../../workshop/kit/index.ts';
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
    '告【未→示】',
    '近日有飞【戒→贼】出没，【愉→偷】了县太【节→爷】的鸡。',
    '此人脸上有一颗大【志→痣】，跑得比【免→兔】子【不→还】快。',
    '从今天起，《贼~官》抓《官~贼》，抓到有【尝→赏】银十【丙→两】。',
    '看到的人【清→请】来【极→报】信。',
    '县【今→令】亲笔',
  ],
  says: [
    '告示，话还没说完',
    '飞贼，他肯戒就好了',
    '偷了，一点也不愉快',
    '县太爷，不过节也是爷',
    '大痣，胸怀大志的是本官',
    '兔子，少一点就跑不动',
    '还快，不快我早抓着了',
    '赏银，只给看，不给尝',
    '十两，丙等的也给',
    '请，求人得客气点',
    '报信，别走极端',
    '县令，明天也是我',
  ],

  wrong: ['这个字没错，本官亲笔', '也没错，再点打你手心', '告示撕了，鸡我不要了'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'man' } },
  lines: {
    start: ['', '告示贴三天了，没人来，怪事更多'],
    inOrder: ['', '官抓贼，怪不得昨晚我被捆了'],
    end: ['talkEnd', '那我昨晚抓的，还算不算钱'],
  },
  messageAt: [-60, -470],
  element: { hen: picture(standee(animal('chicken', { view: 'left' })), { at: [290, -590], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('ancientStreet')) },
});
