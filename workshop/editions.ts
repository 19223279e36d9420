// In what the editions of the game differ to the eye: the logo, and the way in by a host's side bar.

import { dot, group, light, path, rect } from '../art/draw.ts';
import { type Drawing, drawCharacter, drawIcon, drawing, LIP, person, UI } from '../art/index.ts';

/** The game's letters as outlines, 250 units high: Noto Sans SC, like all words of the game. */
const LETTERS = {
  动: 'M126 62L224 62L224 91L126 91L126 62ZM209 62L238 62Q238 62 238 65Q238 67 238 70Q238 74 238 76Q237 114 236 140Q235 167 233 184Q232 201 230 211Q227 221 224 225Q220 232 215 234Q210 237 204 238Q198 239 189 239Q180 240 170 239Q170 233 167 224Q165 216 161 210Q170 211 177 211Q185 211 189 211Q192 211 194 210Q196 209 198 207Q200 204 202 195Q204 187 205 170Q206 154 207 129Q208 104 209 68L209 62ZM154 12L184 12Q184 41 183 69Q183 96 180 121Q178 146 172 168Q167 190 157 209Q148 228 133 242Q131 238 127 234Q123 230 119 226Q115 222 111 219Q124 206 133 190Q141 173 145 154Q150 134 152 111Q154 89 154 64Q154 39 154 12ZM20 27L119 27L119 53L20 53L20 27ZM12 85L123 85L123 112L12 112L12 85ZM84 135L108 128Q113 139 117 151Q122 163 126 174Q130 186 132 194L106 203Q104 194 101 182Q97 171 93 158Q88 146 84 135ZM23 215L20 190L33 181L114 162Q114 167 115 175Q117 182 118 187Q95 193 80 197Q64 201 54 204Q44 207 38 209Q32 211 28 212Q25 214 23 215ZM23 215Q22 212 20 207Q19 202 17 197Q15 192 13 188Q17 187 20 183Q23 179 26 172Q27 168 30 161Q32 153 35 143Q38 132 41 120Q44 109 46 97L76 105Q72 122 67 138Q61 155 55 171Q48 187 42 199L42 200Q42 200 39 201Q36 203 32 205Q29 208 26 210Q23 213 23 215Z',
  脑: 'M125 104L144 90Q152 99 162 110Q171 121 180 133Q189 144 196 154Q203 165 208 174L187 191Q183 182 176 171Q169 160 160 149Q152 137 142 126Q133 114 125 104ZM178 72L203 78Q197 101 187 123Q178 146 167 165Q156 184 142 198Q140 195 137 191Q134 188 130 184Q127 180 124 178Q143 159 157 131Q170 104 178 72ZM95 42L238 42L238 71L95 71L95 42ZM100 86L128 86L128 204L224 204L224 232L100 232L100 86ZM205 85L232 85L232 242L205 242L205 85ZM139 16L165 7Q171 16 177 26Q183 37 186 45L157 55Q155 47 149 36Q144 25 139 16ZM27 17L81 17L81 40L27 40L27 17ZM64 17L89 17L89 211Q89 220 88 226Q86 232 81 235Q75 238 68 239Q61 240 51 240Q50 235 48 227Q46 220 43 214Q49 215 54 215Q59 215 61 215Q64 215 64 211L64 17ZM19 17L44 17L44 109Q44 124 44 141Q43 159 41 177Q39 195 35 212Q32 230 26 244Q24 241 20 238Q16 234 11 231Q7 228 4 227Q11 210 14 189Q17 169 18 148Q19 127 19 109L19 17ZM25 76L78 76L78 100L25 100L25 76ZM25 133L77 133L77 158L25 158L25 133Z',
  筋: 'M43 85L102 85L102 110L43 110L43 85ZM43 124L103 124L103 148L43 148L43 124ZM124 102L219 102L219 129L124 129L124 102ZM43 163L102 163L102 187L43 187L43 163ZM88 85L117 85L117 212Q117 222 115 228Q113 234 106 237Q100 241 92 241Q83 242 72 242Q71 236 69 229Q66 221 64 215Q70 215 76 215Q82 216 85 216Q88 215 88 212L88 85ZM207 102L236 102Q236 102 235 104Q235 107 235 110Q235 112 235 114Q234 143 233 163Q233 184 231 197Q230 210 228 218Q226 226 224 230Q220 235 215 237Q211 239 206 240Q201 241 193 241Q186 242 177 241Q177 235 174 227Q172 219 169 213Q176 214 181 214Q187 214 190 214Q193 214 195 213Q197 213 198 210Q201 207 202 197Q204 186 205 165Q206 143 207 108L207 102ZM31 85L59 85L59 140Q59 152 58 166Q57 180 54 193Q52 207 47 220Q42 233 34 244Q31 241 27 238Q23 235 18 232Q13 229 10 228Q19 215 24 200Q28 185 29 169Q31 153 31 140L31 85ZM44 29L122 29L122 54L44 54L44 29ZM144 29L239 29L239 54L144 54L144 29ZM45 6L73 13Q69 27 62 40Q55 53 47 65Q39 76 31 85Q28 83 23 80Q19 77 14 74Q9 71 5 69Q18 58 28 41Q39 24 45 6ZM146 6L175 13Q167 34 155 52Q143 71 130 83Q128 81 123 78Q118 74 113 71Q109 68 105 66Q118 56 129 39Q140 23 146 6ZM54 48L78 40Q84 47 89 57Q95 67 97 74L71 84Q69 77 64 67Q59 57 54 48ZM162 50L187 41Q194 49 200 58Q206 67 209 75L183 85Q181 78 175 68Q169 58 162 50ZM152 78L179 78L179 125Q179 140 178 155Q176 170 171 185Q167 201 158 215Q149 230 134 243Q131 238 125 233Q119 228 113 224Q126 212 134 200Q141 187 145 174Q149 161 150 149Q152 136 152 125L152 78Z',
} as const;

// ---- the logo ----------------------------------------------------------------------------------------

const TILE = 150;
/** Two move, two stand and think: where each letter stands, and how it is turned. */
const PLACES = [
  ['动', 0, 26, -9],
  ['动', 152, 0, 8],
  ['脑', 312, 22, -3],
  ['筋', 470, 12, 4],
] as const;

const tile = (letter: keyof typeof LETTERS, colour: string) =>
  rect(0, 11, TILE, TILE + 2, UI.ink, 38) +
  rect(0, 0, TILE, TILE, colour, 38) +
  rect(24, 11, TILE - 48, 8, '#ffffff', 4, 'opacity=".5"') +
  group(
    'translate(17 19) scale(0.465)',
    path(LETTERS[letter], UI.paper, `stroke="${UI.paper}" stroke-width="3" stroke-linejoin="round"`),
  );

const logo = (colours: readonly string[]): Drawing =>
  drawing(
    () =>
      PLACES.map(([letter, x, y, angle], i) =>
        group(`translate(${x} ${y}) rotate(${angle} ${TILE / 2} ${TILE / 2})`, tile(letter, colours[i]!)),
      ).join(''),
    () => ({ x: -16, y: -14, width: 654, height: 218 }),
  );

const ICON = 120;
/** As hosts show the game among others. */
export const appIcon: Drawing = drawing(
  () => {
    const brain = drawIcon('brain');
    const { x, y, width } = brain.box();
    const scale = 84 / width;
    return (
      rect(0, 0, ICON, ICON, '#ffcf5c', 30) +
      dot(60, 60, 46, light('#ffcf5c', 0.4)) +
      group(`translate(18 20) scale(${scale}) translate(${-x} ${-y})`, brain.svg())
    );
  },
  () => ({ x: 0, y: 0, width: ICON, height: ICON }),
);

const LOGOS: Readonly<Record<string, Drawing>> = {
  logo: logo([UI.rose, UI.primary, UI.video, UI.secondary]),
  logo_morul: logo([UI.plum, UI.rose, UI.plum, UI.rose]),
  logo_sunoba: logo([UI.primary, UI.rose, UI.primary, UI.rose]),
  logo_kepla: logo([UI.secondary, UI.video, UI.secondary, UI.video]),
  logo_s: appIcon,
};

// ---- the side bar ------------------------------------------------------------------------------------

const WAY = { width: 540, height: 270 };
const at = (x: number, y: number, size: number, what: Drawing) => {
  const box = what.box();
  const scale = size / Math.max(box.width, box.height);
  const [left, top] = [box.x + box.width / 2, box.y + box.height / 2];
  return group(`translate(${x} ${y}) scale(${scale}) translate(${-left} ${-top})`, what.svg());
};

/** The host's page with its side bar pulled out, and the game in it. Who plays there is glad already. */
const wayIn = (bar: string, who: Parameters<typeof person>[0]): Drawing =>
  drawing(
    () => {
      const entry = (y: number) => dot(74, y, 17, light(bar, 0.55)) + rect(104, y - 8, 96, 16, light(bar, 0.55), 8);
      const guest = group('translate(398 42) scale(0.62)', drawCharacter(person(who, { mood: 'joy' })));
      return (
        `<clipPath id="page"><rect width="${WAY.width}" height="${WAY.height - 8}" rx="30"/></clipPath>` +
        rect(0, 8, WAY.width, WAY.height - 8, LIP.paper, 30) +
        `<g clip-path="url(#page)">${rect(0, 0, WAY.width, WAY.height, '#fff1b8')}${dot(398, 190, 130, light('#ffcf5c', 0.4))}${guest}${rect(0, 0, 250, WAY.height, bar)}</g>` +
        entry(42) +
        rect(22, 78, 252, 108, UI.paper, 26) +
        at(76, 132, 82, appIcon) +
        rect(130, 112, 104, 16, UI.ink, 8) +
        rect(130, 140, 70, 14, UI.faint, 7) +
        entry(222) +
        at(262, 196, 96, drawIcon('backhand-index-pointing-up'))
      );
    },
    () => ({ x: 0, y: 0, ...WAY }),
  );

const WAYS: Readonly<Record<string, Drawing>> = {
  bg_img_rimek: wayIn('#ff8f4a', 'woman'),
  bg_img_sunoba: wayIn('#8f6ad0', 'man'),
};

const files = (folder: string, pictures: Readonly<Record<string, Drawing>>) =>
  Object.entries(pictures).map(([name, art]) => [`bundle/local/${folder}/${name}`, art] as const);

export const EDITION_PICTURES: Readonly<Record<string, Drawing>> = Object.fromEntries([
  ...files('logo', LOGOS),
  ...files('ingame', WAYS),
]);
