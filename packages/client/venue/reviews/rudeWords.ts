// What a public reply may not hold, in lower case and with "е" for "ё". A stem counts anywhere in a word, so whatever
// hides in an ordinary one ("употреблять", "дочурка", "скипидар", "shiitake") stands among the whole words.
// No entry may be one that digits alone can spell: a price of 455 is no swearing.

const list = (entries: string) => entries.trim().split(/\s+/);

export const RUSSIAN_WORDS = list(`
  хуй хуя хуе хуи бля блять сука суки суку сукин сучка тварь твари сволочь падла гнида чмо жопа манда
  идиот идиотка придурок кретин быдло педик чурка хач жид`);

export const KAZAKH_WORDS = list("жалеп қаншық амшелек шешеңді");

export const LATIN_WORDS = list(`
  shit jackass arse cock dick prick twat bastard slut whore moron idiot retard scum fag dyke kike spic chink coon nazi
  suka blya`);

export const RUSSIAN_VERB =
  /^(за|на|по|вы|у|до|при|про|пере|недо|отъ|разъ|объ|съ|въ|подъ|изъ)?еб(ат|ал|ан|аш|ар|ае|ай|ет|ен|ем|и|у|ло|ла|ли|ля|ну|ок|ыв|ыр)/;

export const KAZAKH_STEM = /^(сі[кг](ейін|ем|ер|іс|іп|тір|кіш)|қота[қғ])/;

export const LATIN_VERB = /^(fuck|(za|na|po|vy|u|ot)?eb(at|al|an|uch))/;

export const RUSSIAN_STEMS = list(`
  нахуй нахуя похуй похуи нихуя дохуя хуйн хуйл хуев хуесос хуяр охуе пизд бляд долбоеб долбаеб мудак мудил мудач
  пидор пидарас гандон гондон залуп шлюх дроч говн засран ублюд мраз дебил черножоп чучмек ниггер`);

export const LATIN_STEMS = list(`
  fuck cunt bitch shitty bullshi shithea asshole dumbass dickhea wanker douche nigger nigga faggot
  pizd blyad blyat mudak mudil pidor nahui nahuy gandon zalup`);
