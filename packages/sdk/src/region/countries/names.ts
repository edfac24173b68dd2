/**
 * The countries' names in each language, one country per line. These are texts and not records, so that a start doesn't
 * have to build the lists of all languages.
 */
export const namesByLanguage: Record<string, string> = {
  ar: `
AE الإمارات العربية المتحدة
AF أفغانستان
AL ألبانيا
AM أرمينيا
AO أنغولا
AR الأرجنتين
AT النمسا
AU أستراليا
AW أروبا
AZ أذربيجان
BA البوسنة والهرسك
BB بربادوس
BD بنغلاديش
BE بلجيكا
BF بوركينا فاسو
BG بلغاريا
BH البحرين
BI بوروندي
BJ بنين
BN بروناي
BO بوليفيا
BR البرازيل
BT بوتان
BW بوتسوانا
BY بيلاروس
BZ بليز
CA كندا
CD الكونغو - كينشاسا
CF جمهورية أفريقيا الوسطى
CG الكونغو - برازافيل
CH سويسرا
CI ساحل العاج
CL تشيلي
CM الكاميرون
CN البر الرئيسي الصيني
CO كولومبيا
CR كوستاريكا
CV الرأس الأخضر
CY قبرص
CZ التشيك
DE ألمانيا
DJ جيبوتي
DK الدانمرك
DO جمهورية الدومينيكان
DZ الجزائر
EC الإكوادور
EE إستونيا
EG مصر
ER إريتريا
ES إسبانيا
ET إثيوبيا
FI فنلندا
FJ فيجي
FR فرنسا
GA الغابون
GB المملكة المتحدة
GE جورجيا
GH غانا
GL غرينلاند
GM غامبيا
GN غينيا
GQ غينيا الاستوائية
GR اليونان
GT غواتيمالا
GY غيانا
HK هونغ كونغ، الصين
HN هندوراس
HR كرواتيا
HT هايتي
HU هنغاريا
ID إندونيسيا
IE أيرلندا
IL إسرائيل
IM جزيرة مان
IN الهند
IQ العراق
IS آيسلندا
IT إيطاليا
JM جامايكا
JO الأردن
JP اليابان
KE كينيا
KG قيرغيزستان
KH كمبوديا
KM جزر القمر
KR كوريا الجنوبية
KW الكويت
KY جزر كايمان
KZ كازاخستان
LA لاوس
LB لبنان
LK سريلانكا
LR ليبيريا
LS ليسوتو
LT ليتوانيا
LU لوكسمبورغ
LV لاتفيا
LY ليبيا
MA المغرب
MC موناكو
MD مولدوفا
ME الجبل الأسود
MG مدغشقر
MK مقدونيا الشمالية
ML مالي
MM ميانمار (بورما)
MN منغوليا
MO مكاو، الصين
MR موريتانيا
MT مالطا
MU موريشيوس
MV جزر المالديف
MW ملاوي
MX المكسيك
MY ماليزيا
MZ موزمبيق
NA ناميبيا
NE النيجر
NG نيجيريا
NI نيكاراغوا
NL هولندا
NO النرويج
NP نيبال
NZ نيوزيلندا
OM عُمان
PA بنما
PE بيرو
PH الفلبين
PK باكستان
PL بولندا
PR بورتوريكو
PT البرتغال
PY باراغواي
QA قطر
RE روينيون
RO رومانيا
RS صربيا
RU روسيا
RW رواندا
SA المملكة العربية السعودية
SE السويد
SG سنغافورة
SI سلوفينيا
SK سلوفاكيا
SL سيراليون
SM سان مارينو
SN السنغال
SO الصومال
SR سورينام
SV السلفادور
SZ إسواتيني
TD تشاد
TG توغو
TH تايلاند
TJ طاجيكستان
TM تركمانستان
TN تونس
TO تونغا
TR تركيا
TT ترينيداد وتوباغو
TW Taiwan, China
TZ تنزانيا
UA أوكرانيا
UG أوغندا
US الولايات المتحدة
UY أورغواي
UZ أوزبكستان
VA الفاتيكان
VE فنزويلا
VG جزر فيرجن البريطانية
VI جزر فيرجن الأمريكية
VN فيتنام
YE اليمن
YU يوغوسلافيا
ZA جنوب أفريقيا
ZM زامبيا
ZW زيمبابوي
`,
  cs: `
AE Spojené arabské emiráty
AF Afghánistán
AL Albánie
AM Arménie
AO Angola
AR Argentina
AT Rakousko
AU Austrálie
AW Aruba
AZ Ázerbájdžán
BA Bosna a Hercegovina
BB Barbados
BD Bangladéš
BE Belgie
BF Burkina Faso
BG Bulharsko
BH Bahrajn
BI Burundi
BJ Benin
BN Brunej
BO Bolívie
BR Brazílie
BT Bhútán
BW Botswana
BY Bělorusko
BZ Belize
CA Kanada
CD Kongo – Kinshasa
CF Středoafrická republika
CG Kongo – Brazzaville
CH Švýcarsko
CI Pobřeží slonoviny
CL Chile
CM Kamerun
CN Pevninská Čína
CO Kolumbie
CR Kostarika
CV Kapverdy
CY Kypr
CZ Česko
DE Německo
DJ Džibutsko
DK Dánsko
DO Dominikánská republika
DZ Alžírsko
EC Ekvádor
EE Estonsko
EG Egypt
ER Eritrea
ES Španělsko
ET Etiopie
FI Finsko
FJ Fidži
FR Francie
GA Gabon
GB Spojené království
GE Gruzie
GH Ghana
GL Grónsko
GM Gambie
GN Guinea
GQ Rovníková Guinea
GR Řecko
GT Guatemala
GY Guyana
HK Hongkong, Čína
HN Honduras
HR Chorvatsko
HT Haiti
HU Maďarsko
ID Indonésie
IE Irsko
IL Izrael
IM Ostrov Man
IN Indie
IQ Irák
IS Island
IT Itálie
JM Jamajka
JO Jordánsko
JP Japonsko
KE Keňa
KG Kyrgyzstán
KH Kambodža
KM Komory
KR Jižní Korea
KW Kuvajt
KY Kajmanské ostrovy
KZ Kazachstán
LA Laos
LB Libanon
LK Srí Lanka
LR Libérie
LS Lesotho
LT Litva
LU Lucembursko
LV Lotyšsko
LY Libye
MA Maroko
MC Monako
MD Moldavsko
ME Černá Hora
MG Madagaskar
MK Severní Makedonie
ML Mali
MM Myanmar (Barma)
MN Mongolsko
MO Macao, Čína
MR Mauritánie
MT Malta
MU Mauricius
MV Maledivy
MW Malawi
MX Mexiko
MY Malajsie
MZ Mosambik
NA Namibie
NE Niger
NG Nigérie
NI Nikaragua
NL Nizozemsko
NO Norsko
NP Nepál
NZ Nový Zéland
OM Omán
PA Panama
PE Peru
PH Filipíny
PK Pákistán
PL Polsko
PR Portoriko
PT Portugalsko
PY Paraguay
QA Katar
RE Réunion
RO Rumunsko
RS Srbsko
RU Rusko
RW Rwanda
SA Saúdská Arábie
SE Švédsko
SG Singapur
SI Slovinsko
SK Slovensko
SL Sierra Leone
SM San Marino
SN Senegal
SO Somálsko
SR Surinam
SV Salvador
SZ Eswatini
TD Čad
TG Togo
TH Thajsko
TJ Tádžikistán
TM Turkmenistán
TN Tunisko
TO Tonga
TR Turecko
TT Trinidad a Tobago
TW Taiwan, China
TZ Tanzanie
UA Ukrajina
UG Uganda
US Spojené státy
UY Uruguay
UZ Uzbekistán
VA Vatikán
VE Venezuela
VG Britské Panenské ostrovy
VI Americké Panenské ostrovy
VN Vietnam
YE Jemen
YU Jugoslávie
ZA Jihoafrická republika
ZM Zambie
ZW Zimbabwe
`,
  da: `
AE De Forenede Arabiske Emirater
AF Afghanistan
AL Albanien
AM Armenien
AO Angola
AR Argentina
AT Østrig
AU Australien
AW Aruba
AZ Aserbajdsjan
BA Bosnien-Hercegovina
BB Barbados
BD Bangladesh
BE Belgien
BF Burkina Faso
BG Bulgarien
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brasilien
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Canada
CD Congo-Kinshasa
CF Den Centralafrikanske Republik
CG Congo-Brazzaville
CH Schweiz
CI Elfenbenskysten
CL Chile
CM Cameroun
CN Fastlandskina
CO Colombia
CR Costa Rica
CV Kap Verde
CY Cypern
CZ Tjekkiet
DE Tyskland
DJ Djibouti
DK Danmark
DO Den Dominikanske Republik
DZ Algeriet
EC Ecuador
EE Estland
EG Egypten
ER Eritrea
ES Spanien
ET Etiopien
FI Finland
FJ Fiji
FR Frankrig
GA Gabon
GB Storbritannien
GE Georgien
GH Ghana
GL Grønland
GM Gambia
GN Guinea
GQ Ækvatorialguinea
GR Grækenland
GT Guatemala
GY Guyana
HK Hongkong, Kina
HN Honduras
HR Kroatien
HT Haiti
HU Ungarn
ID Indonesien
IE Irland
IL Israel
IM Isle of Man
IN Indien
IQ Irak
IS Island
IT Italien
JM Jamaica
JO Jordan
JP Japan
KE Kenya
KG Kirgisistan
KH Cambodja
KM Comorerne
KR Sydkorea
KW Kuwait
KY Caymanøerne
KZ Kasakhstan
LA Laos
LB Libanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Litauen
LU Luxembourg
LV Letland
LY Libyen
MA Marokko
MC Monaco
MD Moldova
ME Montenegro
MG Madagaskar
MK Nordmakedonien
ML Mali
MM Myanmar (Burma)
MN Mongoliet
MO Macao, Kina
MR Mauretanien
MT Malta
MU Mauritius
MV Maldiverne
MW Malawi
MX Mexico
MY Malaysia
MZ Mozambique
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Nederlandene
NO Norge
NP Nepal
NZ New Zealand
OM Oman
PA Panama
PE Peru
PH Filippinerne
PK Pakistan
PL Polen
PR Puerto Rico
PT Portugal
PY Paraguay
QA Qatar
RE Réunion
RO Rumænien
RS Serbien
RU Rusland
RW Rwanda
SA Saudi-Arabien
SE Sverige
SG Singapore
SI Slovenien
SK Slovakiet
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Surinam
SV El Salvador
SZ Eswatini
TD Tchad
TG Togo
TH Thailand
TJ Tadsjikistan
TM Turkmenistan
TN Tunesien
TO Tonga
TR Tyrkiet
TT Trinidad og Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraine
UG Uganda
US USA
UY Uruguay
UZ Usbekistan
VA Vatikanstaten
VE Venezuela
VG De Britiske Jomfruøer
VI De Amerikanske Jomfruøer
VN Vietnam
YE Yemen
YU Jugoslavien
ZA Sydafrika
ZM Zambia
ZW Zimbabwe
`,
  de: `
AE Vereinigte Arabische Emirate
AF Afghanistan
AL Albanien
AM Armenien
AO Angola
AR Argentinien
AT Österreich
AU Australien
AW Aruba
AZ Aserbaidschan
BA Bosnien und Herzegowina
BB Barbados
BD Bangladesch
BE Belgien
BF Burkina Faso
BG Bulgarien
BH Bahrain
BI Burundi
BJ Benin
BN Brunei Darussalam
BO Bolivien
BR Brasilien
BT Bhutan
BW Botsuana
BY Belarus
BZ Belize
CA Kanada
CD Kongo-Kinshasa
CF Zentralafrikanische Republik
CG Kongo-Brazzaville
CH Schweiz
CI Côte d’Ivoire
CL Chile
CM Kamerun
CN Festland China
CO Kolumbien
CR Costa Rica
CV Cabo Verde
CY Zypern
CZ Tschechien
DE Deutschland
DJ Dschibuti
DK Dänemark
DO Dominikanische Republik
DZ Algerien
EC Ecuador
EE Estland
EG Ägypten
ER Eritrea
ES Spanien
ET Äthiopien
FI Finnland
FJ Fidschi
FR Frankreich
GA Gabun
GB Vereinigtes Königreich
GE Georgien
GH Ghana
GL Grönland
GM Gambia
GN Guinea
GQ Äquatorialguinea
GR Griechenland
GT Guatemala
GY Guyana
HK Hongkong, China
HN Honduras
HR Kroatien
HT Haiti
HU Ungarn
ID Indonesien
IE Irland
IL Israel
IM Isle of Man
IN Indien
IQ Irak
IS Island
IT Italien
JM Jamaika
JO Jordanien
JP Japan
KE Kenia
KG Kirgisistan
KH Kambodscha
KM Komoren
KR Südkorea
KW Kuwait
KY Kaimaninseln
KZ Kasachstan
LA Laos
LB Libanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Litauen
LU Luxemburg
LV Lettland
LY Libyen
MA Marokko
MC Monaco
MD Republik Moldau
ME Montenegro
MG Madagaskar
MK Nordmazedonien
ML Mali
MM Myanmar
MN Mongolei
MO Macao, China
MR Mauretanien
MT Malta
MU Mauritius
MV Malediven
MW Malawi
MX Mexiko
MY Malaysia
MZ Mosambik
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Niederlande
NO Norwegen
NP Nepal
NZ Neuseeland
OM Oman
PA Panama
PE Peru
PH Philippinen
PK Pakistan
PL Polen
PR Puerto Rico
PT Portugal
PY Paraguay
QA Katar
RE Réunion
RO Rumänien
RS Serbien
RU Russland
RW Ruanda
SA Saudi-Arabien
SE Schweden
SG Singapur
SI Slowenien
SK Slowakei
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Suriname
SV El Salvador
SZ Eswatini
TD Tschad
TG Togo
TH Thailand
TJ Tadschikistan
TM Turkmenistan
TN Tunesien
TO Tonga
TR Türkei
TT Trinidad und Tobago
TW Taiwan, China
TZ Tansania
UA Ukraine
UG Uganda
US USA
UY Uruguay
UZ Usbekistan
VA Vatikanstadt
VE Venezuela
VG Britische Jungferninseln
VI Amerikanische Jungferninseln
VN Vietnam
YE Jemen
YU Jugoslawien
ZA Südafrika
ZM Sambia
ZW Simbabwe
`,
  en: `
AE United Arab Emirates
AF Afghanistan
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Austria
AU Australia
AW Aruba
AZ Azerbaijan
BA Bosnia and Herzegovina
BB Barbados
BD Bangladesh
BE Belgium
BF Burkina-faso
BG Bulgaria
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brazil
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Canada
CD DR Congo
CF Central African Republic
CG Congo - Brazzaville
CH Switzerland
CI Ivory Coast
CL Chile
CM Cameroon
CN Chinese Mainland
CO Colombia
CR Costa Rica
CV Cape Verde
CY Cyprus
CZ Czech Republic
DE Germany
DJ Djibouti
DK Denmark
DO Dominican Republic
DZ Algeria
EC Ecuador
EE Estonia
EG Egypt
ER Eritrea
ES Spain
ET Ethiopia
FI Finland
FJ Fiji
FR France
GA Gabon
GB United Kingdom
GE Georgia
GH Ghana
GL Greenland
GM Gambia
GN Guinea
GQ Equatorial Guinea
GR Greece
GT Guatemala
GY Guyana
HK Hong Kong, China
HN Honduras
HR Croatia
HT Haiti
HU Hungary
ID Indonesia
IE Ireland
IL Israel
IM Isle of Man
IN India
IQ Iraq
IS Iceland
IT Italy
JM Jamaica
JO Jordan
JP Japan
KE Kenya
KG Kyrgyzstan
KH Cambodia
KM Comoros
KR Korea
KW Kuwait
KY Cayman Islands
KZ Kazakstan
LA Laos
LB Lebanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Lithuania
LU Luxembourg
LV Latvia
LY Libya
MA Morocco
MC Monaco
MD Moldova
ME Montenegro
MG Madagascar
MK North Macedonia
ML Mali
MM Myanmar(Burma)
MN Mongolia
MO Macao, China
MR Mauritania
MT Malta
MU Mauritius
MV Maldives
MW Malawi
MX Mexico
MY Malaysia
MZ Mozambique
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Netherlands
NO Norway
NP Nepal
NZ New Zealand
OM Oman
PA Panama
PE Peru
PH Philippines
PK Pakistan
PL Poland
PR Puerto Rico
PT Portugal
PY Paraguay
QA Qatar
RE Reunion
RO Romania
RS Serbia
RU Russia
RW Rwanda
SA Saudi Arabia
SE Sweden
SG Singapore
SI Slovenia
SK Slovakia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Suriname
SV EI Salvador
SZ Eswatini
TD Chad
TG Togo
TH Thailand
TJ Tajikstan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Turkey
TT Trinidad and Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraine
UG Uganda
US USA
UY Uruguay
UZ Uzbekistan
VA Vatican City
VE Venezuela
VG British Virgin Islands
VI U.S. Virgin Islands
VN Vietnam
YE Yemen
YU Yugoslavia
ZA South Africa
ZM Zambia
ZW Zimbabwe
`,
  es: `
AE Emiratos Árabes Unidos
AF Afganistán
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Austria
AU Australia
AW Aruba
AZ Azerbaiyán
BA Bosnia y Herzegovina
BB Barbados
BD Bangladés
BE Bélgica
BF Burkina Faso
BG Bulgaria
BH Baréin
BI Burundi
BJ Benín
BN Brunéi
BO Bolivia
BR Brasil
BT Bután
BW Botsuana
BY Bielorrusia
BZ Belice
CA Canadá
CD República Democrática del Congo
CF República Centroafricana
CG República del Congo
CH Suiza
CI Costa de Marfil
CL Chile
CM Camerún
CN China continental
CO Colombia
CR Costa Rica
CV Cabo Verde
CY Chipre
CZ Chequia
DE Alemania
DJ Yibuti
DK Dinamarca
DO República Dominicana
DZ Argelia
EC Ecuador
EE Estonia
EG Egipto
ER Eritrea
ES España
ET Etiopía
FI Finlandia
FJ Fiyi
FR Francia
GA Gabón
GB Reino Unido
GE Georgia
GH Ghana
GL Groenlandia
GM Gambia
GN Guinea
GQ Guinea Ecuatorial
GR Grecia
GT Guatemala
GY Guyana
HK Hong Kong, China
HN Honduras
HR Croacia
HT Haití
HU Hungría
ID Indonesia
IE Irlanda
IL Israel
IM Isla de Man
IN India
IQ Irak
IS Islandia
IT Italia
JM Jamaica
JO Jordania
JP Japón
KE Kenia
KG Kirguistán
KH Camboya
KM Comoras
KR Corea del Sur
KW Kuwait
KY Islas Caimán
KZ Kazajistán
LA Laos
LB Líbano
LK Sri Lanka
LR Liberia
LS Lesoto
LT Lituania
LU Luxemburgo
LV Letonia
LY Libia
MA Marruecos
MC Mónaco
MD Moldavia
ME Montenegro
MG Madagascar
MK Macedonia del Norte
ML Mali
MM Myanmar (Birmania)
MN Mongolia
MO Macao, China
MR Mauritania
MT Malta
MU Mauricio
MV Maldivas
MW Malaui
MX México
MY Malasia
MZ Mozambique
NA Namibia
NE Níger
NG Nigeria
NI Nicaragua
NL Países Bajos
NO Noruega
NP Nepal
NZ Nueva Zelanda
OM Omán
PA Panamá
PE Perú
PH Filipinas
PK Pakistán
PL Polonia
PR Puerto Rico
PT Portugal
PY Paraguay
QA Catar
RE Reunión
RO Rumanía
RS Serbia
RU Rusia
RW Ruanda
SA Arabia Saudita
SE Suecia
SG Singapur
SI Eslovenia
SK Eslovaquia
SL Sierra Leona
SM San Marino
SN Senegal
SO Somalia
SR Surinam
SV El Salvador
SZ Esuatini
TD Chad
TG Togo
TH Tailandia
TJ Tayikistán
TM Turkmenistán
TN Túnez
TO Tonga
TR Turquía
TT Trinidad y Tobago
TW Taiwan, China
TZ Tanzania
UA Ucrania
UG Uganda
US Estados Unidos
UY Uruguay
UZ Uzbekistán
VA Ciudad del Vaticano
VE Venezuela
VG Islas Vírgenes Británicas
VI Islas Vírgenes de EE. UU.
VN Vietnam
YE Yemen
YU Yugoslavia
ZA Sudáfrica
ZM Zambia
ZW Zimbabue
`,
  et: `
AE Araabia Ühendemiraadid
AF Afganistan
AL Albaania
AM Armeenia
AO Angola
AR Argentina
AT Austria
AU Austraalia
AW Aruba
AZ Aserbaidžaan
BA Bosnia ja Hertsegoviina
BB Barbados
BD Bangladesh
BE Belgia
BF Burkina Faso
BG Bulgaaria
BH Bahrein
BI Burundi
BJ Benin
BN Brunei
BO Boliivia
BR Brasiilia
BT Bhutan
BW Botswana
BY Valgevene
BZ Belize
CA Kanada
CD Kongo DV
CF Kesk-Aafrika Vabariik
CG Kongo Vabariik
CH Šveits
CI Elevandiluurannik
CL Tšiili
CM Kamerun
CN Mandri-Hiina
CO Colombia
CR Costa Rica
CV Roheneemesaared
CY Küpros
CZ Tšehhi
DE Saksamaa
DJ Djibouti
DK Taani
DO Dominikaani Vabariik
DZ Alžeeria
EC Ecuador
EE Eesti
EG Egiptus
ER Eritrea
ES Hispaania
ET Etioopia
FI Soome
FJ Fidži
FR Prantsusmaa
GA Gabon
GB Ühendkuningriik
GE Gruusia
GH Ghana
GL Gröönimaa
GM Gambia
GN Guinea
GQ Ekvatoriaal-Guinea
GR Kreeka
GT Guatemala
GY Guyana
HK Hongkong, Hiina
HN Honduras
HR Horvaatia
HT Haiti
HU Ungari
ID Indoneesia
IE Iirimaa
IL Iisrael
IM Mani saar
IN India
IQ Iraak
IS Island
IT Itaalia
JM Jamaica
JO Jordaania
JP Jaapan
KE Keenia
KG Kõrgõzstan
KH Kambodža
KM Komoorid
KR Lõuna-Korea
KW Kuveit
KY Kaimanisaared
KZ Kasahstan
LA Laos
LB Liibanon
LK Sri Lanka
LR Libeeria
LS Lesotho
LT Leedu
LU Luksemburg
LV Läti
LY Liibüa
MA Maroko
MC Monaco
MD Moldova
ME Montenegro
MG Madagaskar
MK Põhja-Makedoonia
ML Mali
MM Myanmar (Birma)
MN Mongoolia
MO Macau, Hiina
MR Mauritaania
MT Malta
MU Mauritius
MV Maldiivid
MW Malawi
MX Mehhiko
MY Malaisia
MZ Mosambiik
NA Namiibia
NE Niger
NG Nigeeria
NI Nicaragua
NL Holland
NO Norra
NP Nepal
NZ Uus-Meremaa
OM Omaan
PA Panama
PE Peruu
PH Filipiinid
PK Pakistan
PL Poola
PR Puerto Rico
PT Portugal
PY Paraguay
QA Katar
RE Réunion
RO Rumeenia
RS Serbia
RU Venemaa
RW Rwanda
SA Saudi Araabia
SE Rootsi
SG Singapur
SI Sloveenia
SK Slovakkia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somaalia
SR Suriname
SV El Salvador
SZ Svaasimaa
TD Tšaad
TG Togo
TH Tai
TJ Tadžikistan
TM Türkmenistan
TN Tuneesia
TO Tonga
TR Türgi
TT Trinidad ja Tobago
TW Taiwan, China
TZ Tansaania
UA Ukraina
UG Uganda
US Ameerika Ühendriigid
UY Uruguay
UZ Usbekistan
VA Vatikan
VE Venezuela
VG Briti Neitsisaared
VI USA Neitsisaared
VN Vietnam
YE Jeemen
YU Jugoslaavia
ZA Lõuna-Aafrika Vabariik
ZM Sambia
ZW Zimbabwe
`,
  fi: `
AE Arabiemiirikunnat
AF Afganistan
AL Albania
AM Armenia
AO Angola
AR Argentiina
AT Itävalta
AU Australia
AW Aruba
AZ Azerbaidžan
BA Bosnia ja Hertsegovina
BB Barbados
BD Bangladesh
BE Belgia
BF Burkina Faso
BG Bulgaria
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brasilia
BT Bhutan
BW Botswana
BY Valko-Venäjä
BZ Belize
CA Kanada
CD Kongon demokraattinen tasavalta
CF Keski-Afrikan tasavalta
CG Kongon tasavalta
CH Sveitsi
CI Norsunluurannikko
CL Chile
CM Kamerun
CN Manner-Kiina
CO Kolumbia
CR Costa Rica
CV Kap Verde
CY Kypros
CZ Tšekki
DE Saksa
DJ Djibouti
DK Tanska
DO Dominikaaninen tasavalta
DZ Algeria
EC Ecuador
EE Viro
EG Egypti
ER Eritrea
ES Espanja
ET Etiopia
FI Suomi
FJ Fidži
FR Ranska
GA Gabon
GB Iso-Britannia
GE Georgia
GH Ghana
GL Grönlanti
GM Gambia
GN Guinea
GQ Päiväntasaajan Guinea
GR Kreikka
GT Guatemala
GY Guyana
HK Hongkong, Kiina
HN Honduras
HR Kroatia
HT Haiti
HU Unkari
ID Indonesia
IE Irlanti
IL Israel
IM Mansaari
IN Intia
IQ Irak
IS Islanti
IT Italia
JM Jamaika
JO Jordania
JP Japani
KE Kenia
KG Kirgisia
KH Kambodža
KM Komorit
KR Etelä-Korea
KW Kuwait
KY Caymansaaret
KZ Kazakstan
LA Laos
LB Libanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Liettua
LU Luxemburg
LV Latvia
LY Libya
MA Marokko
MC Monaco
MD Moldova
ME Montenegro
MG Madagaskar
MK Pohjois-Makedonia
ML Mali
MM Myanmar (Burma)
MN Mongolia
MO Macao, Kiina
MR Mauritania
MT Malta
MU Mauritius
MV Malediivit
MW Malawi
MX Meksiko
MY Malesia
MZ Mosambik
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Alankomaat
NO Norja
NP Nepal
NZ Uusi-Seelanti
OM Oman
PA Panama
PE Peru
PH Filippiinit
PK Pakistan
PL Puola
PR Puerto Rico
PT Portugali
PY Paraguay
QA Qatar
RE Réunion
RO Romania
RS Serbia
RU Venäjä
RW Ruanda
SA Saudi-Arabia
SE Ruotsi
SG Singapore
SI Slovenia
SK Slovakia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Suriname
SV El Salvador
SZ Eswatini
TD Tšad
TG Togo
TH Thaimaa
TJ Tadžikistan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Turkki
TT Trinidad ja Tobago
TW Taiwan, China
TZ Tansania
UA Ukraina
UG Uganda
US Yhdysvallat
UY Uruguay
UZ Uzbekistan
VA Vatikaani
VE Venezuela
VG Brittiläiset Neitsytsaaret
VI Yhdysvaltain Neitsytsaaret
VN Vietnam
YE Jemen
YU Jugoslavia
ZA Etelä-Afrikka
ZM Sambia
ZW Zimbabwe
`,
  fr: `
AE Émirats arabes unis
AF Afghanistan
AL Albanie
AM Arménie
AO Angola
AR Argentine
AT Autriche
AU Australie
AW Aruba
AZ Azerbaïdjan
BA Bosnie-Herzégovine
BB Barbade
BD Bangladesh
BE Belgique
BF Burkina Faso
BG Bulgarie
BH Bahreïn
BI Burundi
BJ Bénin
BN Brunei
BO Bolivie
BR Brésil
BT Bhoutan
BW Botswana
BY Biélorussie
BZ Belize
CA Canada
CD Congo-Kinshasa
CF République centrafricaine
CG Congo-Brazzaville
CH Suisse
CI Côte d’Ivoire
CL Chili
CM Cameroun
CN Chine continentale
CO Colombie
CR Costa Rica
CV Cap-Vert
CY Chypre
CZ Tchéquie
DE Allemagne
DJ Djibouti
DK Danemark
DO République dominicaine
DZ Algérie
EC Équateur
EE Estonie
EG Égypte
ER Érythrée
ES Espagne
ET Éthiopie
FI Finlande
FJ Fidji
FR France
GA Gabon
GB Royaume-Uni
GE Géorgie
GH Ghana
GL Groenland
GM Gambie
GN Guinée
GQ Guinée équatoriale
GR Grèce
GT Guatemala
GY Guyana
HK Hong Kong, Chine
HN Honduras
HR Croatie
HT Haïti
HU Hongrie
ID Indonésie
IE Irlande
IL Israël
IM Île de Man
IN Inde
IQ Irak
IS Islande
IT Italie
JM Jamaïque
JO Jordanie
JP Japon
KE Kenya
KG Kirghizstan
KH Cambodge
KM Comores
KR Corée du Sud
KW Koweït
KY Îles Caïmans
KZ Kazakhstan
LA Laos
LB Liban
LK Sri Lanka
LR Liberia
LS Lesotho
LT Lituanie
LU Luxembourg
LV Lettonie
LY Libye
MA Maroc
MC Monaco
MD Moldavie
ME Monténégro
MG Madagascar
MK Macédoine du Nord
ML Mali
MM Myanmar (Birmanie)
MN Mongolie
MO Macao, Chine
MR Mauritanie
MT Malte
MU Maurice
MV Maldives
MW Malawi
MX Mexique
MY Malaisie
MZ Mozambique
NA Namibie
NE Niger
NG Nigeria
NI Nicaragua
NL Pays-Bas
NO Norvège
NP Népal
NZ Nouvelle-Zélande
OM Oman
PA Panama
PE Pérou
PH Philippines
PK Pakistan
PL Pologne
PR Porto Rico
PT Portugal
PY Paraguay
QA Qatar
RE La Réunion
RO Roumanie
RS Serbie
RU Russie
RW Rwanda
SA Arabie saoudite
SE Suède
SG Singapour
SI Slovénie
SK Slovaquie
SL Sierra Leone
SM Saint-Marin
SN Sénégal
SO Somalie
SR Suriname
SV Salvador
SZ Eswatini
TD Tchad
TG Togo
TH Thaïlande
TJ Tadjikistan
TM Turkménistan
TN Tunisie
TO Tonga
TR Turquie
TT Trinité-et-Tobago
TW Taiwan, China
TZ Tanzanie
UA Ukraine
UG Ouganda
US États-Unis
UY Uruguay
UZ Ouzbékistan
VA Vatican
VE Venezuela
VG Îles Vierges britanniques
VI Îles Vierges des États-Unis
VN Viêt Nam
YE Yémen
YU Yougoslavie
ZA Afrique du Sud
ZM Zambie
ZW Zimbabwe
`,
  he: `
AE איחוד האמירויות הערביות
AF אפגניסטן
AL אלבניה
AM ארמניה
AO אנגולה
AR ארגנטינה
AT אוסטריה
AU אוסטרליה
AW ארובה
AZ אזרבייג׳ן
BA בוסניה והרצגובינה
BB ברבדוס
BD בנגלדש
BE בלגיה
BF בורקינה פאסו
BG בולגריה
BH בחריין
BI בורונדי
BJ בנין
BN ברוניי
BO בוליביה
BR ברזיל
BT בהוטן
BW בוטסואנה
BY בלארוס
BZ בליז
CA קנדה
CD קונגו - קינשאסה
CF הרפובליקה המרכז-אפריקאית
CG קונגו - ברזאויל
CH שווייץ
CI חוף השנהב
CL צ׳ילה
CM קמרון
CN סין היבשתית
CO קולומביה
CR קוסטה ריקה
CV כף ורדה
CY קפריסין
CZ צ׳כיה
DE גרמניה
DJ ג׳יבוטי
DK דנמרק
DO הרפובליקה הדומיניקנית
DZ אלג׳יריה
EC אקוודור
EE אסטוניה
EG מצרים
ER אריתריאה
ES ספרד
ET אתיופיה
FI פינלנד
FJ פיג׳י
FR צרפת
GA גבון
GB בריטניה
GE גאורגיה
GH גאנה
GL גרינלנד
GM גמביה
GN גינאה
GQ גינאה המשוונית
GR יוון
GT גואטמלה
GY גיאנה
HK הונג קונג, סין
HN הונדורס
HR קרואטיה
HT האיטי
HU הונגריה
ID אינדונזיה
IE אירלנד
IL ישראל
IM האי מאן
IN הודו
IQ עיראק
IS איסלנד
IT איטליה
JM ג׳מייקה
JO ירדן
JP יפן
KE קניה
KG קירגיזסטן
KH קמבודיה
KM קומורו
KR קוריאה הדרומית
KW כווית
KY איי קיימן
KZ קזחסטן
LA לאוס
LB לבנון
LK סרי לנקה
LR ליבריה
LS לסוטו
LT ליטא
LU לוקסמבורג
LV לטביה
LY לוב
MA מרוקו
MC מונקו
MD מולדובה
ME מונטנגרו
MG מדגסקר
MK מקדוניה הצפונית
ML מאלי
MM מיאנמר (בורמה)
MN מונגוליה
MO מקאו, סין
MR מאוריטניה
MT מלטה
MU מאוריציוס
MV האיים המלדיביים
MW מלאווי
MX מקסיקו
MY מלזיה
MZ מוזמביק
NA נמיביה
NE ניז׳ר
NG ניגריה
NI ניקרגואה
NL הולנד
NO נורווגיה
NP נפאל
NZ ניו זילנד
OM עומאן
PA פנמה
PE פרו
PH הפיליפינים
PK פקיסטן
PL פולין
PR פוארטו ריקו
PT פורטוגל
PY פרגוואי
QA קטאר
RE ראוניון
RO רומניה
RS סרביה
RU רוסיה
RW רואנדה
SA ערב הסעודית
SE שוודיה
SG סינגפור
SI סלובניה
SK סלובקיה
SL סיירה לאון
SM סן מרינו
SN סנגל
SO סומליה
SR סורינאם
SV אל סלבדור
SZ אסוואטיני
TD צ׳אד
TG טוגו
TH תאילנד
TJ טג׳יקיסטן
TM טורקמניסטן
TN תוניסיה
TO טונגה
TR טורקיה
TT טרינידד וטובגו
TW Taiwan, China
TZ טנזניה
UA אוקראינה
UG אוגנדה
US ארצות הברית
UY אורוגוואי
UZ אוזבקיסטן
VA הוותיקן
VE ונצואלה
VG איי הבתולה הבריטיים
VI איי הבתולה של ארצות הברית
VN וייטנאם
YE תימן
YU יוגוסלביה
ZA דרום אפריקה
ZM זמביה
ZW זימבבואה
`,
  hu: `
AE Egyesült Arab Emírségek
AF Afganisztán
AL Albánia
AM Örményország
AO Angola
AR Argentína
AT Ausztria
AU Ausztrália
AW Aruba
AZ Azerbajdzsán
BA Bosznia-Hercegovina
BB Barbados
BD Banglades
BE Belgium
BF Burkina Faso
BG Bulgária
BH Bahrein
BI Burundi
BJ Benin
BN Brunei
BO Bolívia
BR Brazília
BT Bhután
BW Botswana
BY Belarusz
BZ Belize
CA Kanada
CD Kongó – Kinshasa
CF Közép-afrikai Köztársaság
CG Kongó – Brazzaville
CH Svájc
CI Elefántcsontpart
CL Chile
CM Kamerun
CN Szárazföldi Kína
CO Kolumbia
CR Costa Rica
CV Zöld-foki Köztársaság
CY Ciprus
CZ Csehország
DE Németország
DJ Dzsibuti
DK Dánia
DO Dominikai Köztársaság
DZ Algéria
EC Ecuador
EE Észtország
EG Egyiptom
ER Eritrea
ES Spanyolország
ET Etiópia
FI Finnország
FJ Fidzsi
FR Franciaország
GA Gabon
GB Egyesült Királyság
GE Grúzia
GH Ghána
GL Grönland
GM Gambia
GN Guinea
GQ Egyenlítői-Guinea
GR Görögország
GT Guatemala
GY Guyana
HK Hongkong, Kína
HN Honduras
HR Horvátország
HT Haiti
HU Magyarország
ID Indonézia
IE Írország
IL Izrael
IM Man-sziget
IN India
IQ Irak
IS Izland
IT Olaszország
JM Jamaica
JO Jordánia
JP Japán
KE Kenya
KG Kirgizisztán
KH Kambodzsa
KM Comore-szigetek
KR Dél-Korea
KW Kuvait
KY Kajmán-szigetek
KZ Kazahsztán
LA Laosz
LB Libanon
LK Srí Lanka
LR Libéria
LS Lesotho
LT Litvánia
LU Luxemburg
LV Lettország
LY Líbia
MA Marokkó
MC Monaco
MD Moldova
ME Montenegró
MG Madagaszkár
MK Észak-Macedónia
ML Mali
MM Mianmar
MN Mongólia
MO Makaó, Kína
MR Mauritánia
MT Málta
MU Mauritius
MV Maldív-szigetek
MW Malawi
MX Mexikó
MY Malajzia
MZ Mozambik
NA Namíbia
NE Niger
NG Nigéria
NI Nicaragua
NL Hollandia
NO Norvégia
NP Nepál
NZ Új-Zéland
OM Omán
PA Panama
PE Peru
PH Fülöp-szigetek
PK Pakisztán
PL Lengyelország
PR Puerto Rico
PT Portugália
PY Paraguay
QA Katar
RE Réunion
RO Románia
RS Szerbia
RU Oroszország
RW Ruanda
SA Szaúd-Arábia
SE Svédország
SG Szingapúr
SI Szlovénia
SK Szlovákia
SL Sierra Leone
SM San Marino
SN Szenegál
SO Szomália
SR Suriname
SV Salvador
SZ Szváziföld
TD Csád
TG Togo
TH Thaiföld
TJ Tádzsikisztán
TM Türkmenisztán
TN Tunézia
TO Tonga
TR Törökország
TT Trinidad és Tobago
TW Taiwan, China
TZ Tanzánia
UA Ukrajna
UG Uganda
US Egyesült Államok
UY Uruguay
UZ Üzbegisztán
VA Vatikán
VE Venezuela
VG Brit Virgin-szigetek
VI Amerikai Virgin-szigetek
VN Vietnám
YE Jemen
YU Jugoszlávia
ZA Dél-afrikai Köztársaság
ZM Zambia
ZW Zimbabwe
`,
  id: `
AE Uni Emirat Arab
AF Afganistan
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Austria
AU Australia
AW Aruba
AZ Azerbaijan
BA Bosnia dan Herzegovina
BB Barbados
BD Bangladesh
BE Belgia
BF Burkina Faso
BG Bulgaria
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brasil
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Kanada
CD Kongo - Kinshasa
CF Republik Afrika Tengah
CG Kongo - Brazzaville
CH Swiss
CI Côte d’Ivoire
CL Cile
CM Kamerun
CN Tiongkok Daratan
CO Kolombia
CR Kosta Rika
CV Tanjung Verde
CY Siprus
CZ Ceko
DE Jerman
DJ Jibuti
DK Denmark
DO Republik Dominika
DZ Aljazair
EC Ekuador
EE Estonia
EG Mesir
ER Eritrea
ES Spanyol
ET Etiopia
FI Finlandia
FJ Fiji
FR Prancis
GA Gabon
GB Inggris Raya
GE Georgia
GH Ghana
GL Greenland
GM Gambia
GN Guinea
GQ Guinea Ekuatorial
GR Yunani
GT Guatemala
GY Guyana
HK Hong Kong, Tiongkok
HN Honduras
HR Kroasia
HT Haiti
HU Hungaria
ID Indonesia
IE Irlandia
IL Israel
IM Pulau Man
IN India
IQ Irak
IS Islandia
IT Italia
JM Jamaika
JO Yordania
JP Jepang
KE Kenya
KG Kirgizstan
KH Kamboja
KM Komoro
KR Korea Selatan
KW Kuwait
KY Kepulauan Cayman
KZ Kazakhstan
LA Laos
LB Lebanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Lituania
LU Luksemburg
LV Latvia
LY Libya
MA Maroko
MC Monako
MD Moldova
ME Montenegro
MG Madagaskar
MK Makedonia Utara
ML Mali
MM Myanmar (Burma)
MN Mongolia
MO Makau, Tiongkok
MR Mauritania
MT Malta
MU Mauritius
MV Maladewa
MW Malawi
MX Meksiko
MY Malaysia
MZ Mozambik
NA Namibia
NE Niger
NG Nigeria
NI Nikaragua
NL Belanda
NO Norwegia
NP Nepal
NZ Selandia Baru
OM Oman
PA Panama
PE Peru
PH Filipina
PK Pakistan
PL Polandia
PR Puerto Riko
PT Portugal
PY Paraguay
QA Qatar
RE Réunion
RO Rumania
RS Serbia
RU Rusia
RW Rwanda
SA Arab Saudi
SE Swedia
SG Singapura
SI Slovenia
SK Slovakia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Suriname
SV El Salvador
SZ Eswatini
TD Chad
TG Togo
TH Thailand
TJ Tajikistan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Turki
TT Trinidad dan Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraina
UG Uganda
US Amerika Serikat
UY Uruguay
UZ Uzbekistan
VA Vatikan
VE Venezuela
VG Kepulauan Virgin Britania Raya
VI Kepulauan Virgin Amerika Serikat
VN Vietnam
YE Yaman
YU Yugoslavia
ZA Afrika Selatan
ZM Zambia
ZW Zimbabwe
`,
  it: `
AE Emirati Arabi Uniti
AF Afghanistan
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Austria
AU Australia
AW Aruba
AZ Azerbaigian
BA Bosnia ed Erzegovina
BB Barbados
BD Bangladesh
BE Belgio
BF Burkina Faso
BG Bulgaria
BH Bahrein
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brasile
BT Bhutan
BW Botswana
BY Bielorussia
BZ Belize
CA Canada
CD Congo - Kinshasa
CF Repubblica Centrafricana
CG Congo-Brazzaville
CH Svizzera
CI Costa d’Avorio
CL Cile
CM Camerun
CN Cina continentale
CO Colombia
CR Costa Rica
CV Capo Verde
CY Cipro
CZ Cechia
DE Germania
DJ Gibuti
DK Danimarca
DO Repubblica Dominicana
DZ Algeria
EC Ecuador
EE Estonia
EG Egitto
ER Eritrea
ES Spagna
ET Etiopia
FI Finlandia
FJ Figi
FR Francia
GA Gabon
GB Regno Unito
GE Georgia
GH Ghana
GL Groenlandia
GM Gambia
GN Guinea
GQ Guinea Equatoriale
GR Grecia
GT Guatemala
GY Guyana
HK Hong Kong, Cina
HN Honduras
HR Croazia
HT Haiti
HU Ungheria
ID Indonesia
IE Irlanda
IL Israele
IM Isola di Man
IN India
IQ Iraq
IS Islanda
IT Italia
JM Giamaica
JO Giordania
JP Giappone
KE Kenya
KG Kirghizistan
KH Cambogia
KM Comore
KR Corea del Sud
KW Kuwait
KY Isole Cayman
KZ Kazakistan
LA Laos
LB Libano
LK Sri Lanka
LR Liberia
LS Lesotho
LT Lituania
LU Lussemburgo
LV Lettonia
LY Libia
MA Marocco
MC Monaco
MD Moldavia
ME Montenegro
MG Madagascar
MK Macedonia del Nord
ML Mali
MM Myanmar (Birmania)
MN Mongolia
MO Macao, Cina
MR Mauritania
MT Malta
MU Mauritius
MV Maldive
MW Malawi
MX Messico
MY Malaysia
MZ Mozambico
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Paesi Bassi
NO Norvegia
NP Nepal
NZ Nuova Zelanda
OM Oman
PA Panama
PE Perù
PH Filippine
PK Pakistan
PL Polonia
PR Portorico
PT Portogallo
PY Paraguay
QA Qatar
RE Riunione
RO Romania
RS Serbia
RU Russia
RW Ruanda
SA Arabia Saudita
SE Svezia
SG Singapore
SI Slovenia
SK Slovacchia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Suriname
SV El Salvador
SZ Eswatini
TD Ciad
TG Togo
TH Thailandia
TJ Tagikistan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Turchia
TT Trinidad e Tobago
TW Taiwan, China
TZ Tanzania
UA Ucraina
UG Uganda
US Stati Uniti
UY Uruguay
UZ Uzbekistan
VA Città del Vaticano
VE Venezuela
VG Isole Vergini Britanniche
VI Isole Vergini Americane
VN Vietnam
YE Yemen
YU Jugoslavia
ZA Sudafrica
ZM Zambia
ZW Zimbabwe
`,
  ja: `
AE アラブ首長国連邦
AF アフガニスタン
AL アルバニア
AM アルメニア
AO アンゴラ
AR アルゼンチン
AT オーストリア
AU オーストラリア
AW アルバ
AZ アゼルバイジャン
BA ボスニア・ヘルツェゴビナ
BB バルバドス
BD バングラデシュ
BE ベルギー
BF ブルキナファソ
BG ブルガリア
BH バーレーン
BI ブルンジ
BJ ベナン
BN ブルネイ
BO ボリビア
BR ブラジル
BT ブータン
BW ボツワナ
BY ベラルーシ
BZ ベリーズ
CA カナダ
CD コンゴ民主共和国(キンシャサ)
CF 中央アフリカ共和国
CG コンゴ共和国(ブラザビル)
CH スイス
CI コートジボワール
CL チリ
CM カメルーン
CN 中国大陸
CO コロンビア
CR コスタリカ
CV カーボベルデ
CY キプロス
CZ チェコ
DE ドイツ
DJ ジブチ
DK デンマーク
DO ドミニカ共和国
DZ アルジェリア
EC エクアドル
EE エストニア
EG エジプト
ER エリトリア
ES スペイン
ET エチオピア
FI フィンランド
FJ フィジー
FR フランス
GA ガボン
GB イギリス
GE ジョージア
GH ガーナ
GL グリーンランド
GM ガンビア
GN ギニア
GQ 赤道ギニア
GR ギリシャ
GT グアテマラ
GY ガイアナ
HK 香港・中国
HN ホンジュラス
HR クロアチア
HT ハイチ
HU ハンガリー
ID インドネシア
IE アイルランド
IL イスラエル
IM マン島
IN インド
IQ イラク
IS アイスランド
IT イタリア
JM ジャマイカ
JO ヨルダン
JP 日本
KE ケニア
KG キルギス
KH カンボジア
KM コモロ
KR 韓国
KW クウェート
KY ケイマン諸島
KZ カザフスタン
LA ラオス
LB レバノン
LK スリランカ
LR リベリア
LS レソト
LT リトアニア
LU ルクセンブルク
LV ラトビア
LY リビア
MA モロッコ
MC モナコ
MD モルドバ
ME モンテネグロ
MG マダガスカル
MK 北マケドニア
ML マリ
MM ミャンマー (ビルマ)
MN モンゴル
MO マカオ・中国
MR モーリタニア
MT マルタ
MU モーリシャス
MV モルディブ
MW マラウイ
MX メキシコ
MY マレーシア
MZ モザンビーク
NA ナミビア
NE ニジェール
NG ナイジェリア
NI ニカラグア
NL オランダ
NO ノルウェー
NP ネパール
NZ ニュージーランド
OM オマーン
PA パナマ
PE ペルー
PH フィリピン
PK パキスタン
PL ポーランド
PR プエルトリコ
PT ポルトガル
PY パラグアイ
QA カタール
RE レユニオン
RO ルーマニア
RS セルビア
RU ロシア
RW ルワンダ
SA サウジアラビア
SE スウェーデン
SG シンガポール
SI スロベニア
SK スロバキア
SL シエラレオネ
SM サンマリノ
SN セネガル
SO ソマリア
SR スリナム
SV エルサルバドル
SZ エスワティニ
TD チャド
TG トーゴ
TH タイ
TJ タジキスタン
TM トルクメニスタン
TN チュニジア
TO トンガ
TR トルコ
TT トリニダード・トバゴ
TW Taiwan, China
TZ タンザニア
UA ウクライナ
UG ウガンダ
US アメリカ
UY ウルグアイ
UZ ウズベキスタン
VA バチカン市国
VE ベネズエラ
VG 英領ヴァージン諸島
VI 米領ヴァージン諸島
VN ベトナム
YE イエメン
YU ユーゴスラビア
ZA 南アフリカ
ZM ザンビア
ZW ジンバブエ
`,
  ko: `
AE 아랍에미리트
AF 아프가니스탄
AL 알바니아
AM 아르메니아
AO 앙골라
AR 아르헨티나
AT 오스트리아
AU 오스트레일리아
AW 아루바
AZ 아제르바이잔
BA 보스니아 헤르체고비나
BB 바베이도스
BD 방글라데시
BE 벨기에
BF 부르키나파소
BG 불가리아
BH 바레인
BI 부룬디
BJ 베냉
BN 브루나이
BO 볼리비아
BR 브라질
BT 부탄
BW 보츠와나
BY 벨라루스
BZ 벨리즈
CA 캐나다
CD 콩고-킨샤사
CF 중앙 아프리카 공화국
CG 콩고-브라자빌
CH 스위스
CI 코트디부아르
CL 칠레
CM 카메룬
CN 중국 본토
CO 콜롬비아
CR 코스타리카
CV 카보베르데
CY 키프로스
CZ 체코
DE 독일
DJ 지부티
DK 덴마크
DO 도미니카 공화국
DZ 알제리
EC 에콰도르
EE 에스토니아
EG 이집트
ER 에리트리아
ES 스페인
ET 에티오피아
FI 핀란드
FJ 피지
FR 프랑스
GA 가봉
GB 영국
GE 조지아
GH 가나
GL 그린란드
GM 감비아
GN 기니
GQ 적도 기니
GR 그리스
GT 과테말라
GY 가이아나
HK 홍콩, 중국
HN 온두라스
HR 크로아티아
HT 아이티
HU 헝가리
ID 인도네시아
IE 아일랜드
IL 이스라엘
IM 맨섬
IN 인도
IQ 이라크
IS 아이슬란드
IT 이탈리아
JM 자메이카
JO 요르단
JP 일본
KE 케냐
KG 키르기스스탄
KH 캄보디아
KM 코모로
KR 대한민국
KW 쿠웨이트
KY 케이맨 제도
KZ 카자흐스탄
LA 라오스
LB 레바논
LK 스리랑카
LR 라이베리아
LS 레소토
LT 리투아니아
LU 룩셈부르크
LV 라트비아
LY 리비아
MA 모로코
MC 모나코
MD 몰도바
ME 몬테네그로
MG 마다가스카르
MK 북마케도니아
ML 말리
MM 미얀마
MN 몽골
MO 마카오, 중국
MR 모리타니
MT 몰타
MU 모리셔스
MV 몰디브
MW 말라위
MX 멕시코
MY 말레이시아
MZ 모잠비크
NA 나미비아
NE 니제르
NG 나이지리아
NI 니카라과
NL 네덜란드
NO 노르웨이
NP 네팔
NZ 뉴질랜드
OM 오만
PA 파나마
PE 페루
PH 필리핀
PK 파키스탄
PL 폴란드
PR 푸에르토리코
PT 포르투갈
PY 파라과이
QA 카타르
RE 레위니옹
RO 루마니아
RS 세르비아
RU 러시아
RW 르완다
SA 사우디아라비아
SE 스웨덴
SG 싱가포르
SI 슬로베니아
SK 슬로바키아
SL 시에라리온
SM 산마리노
SN 세네갈
SO 소말리아
SR 수리남
SV 엘살바도르
SZ 에스와티니
TD 차드
TG 토고
TH 태국
TJ 타지키스탄
TM 투르크메니스탄
TN 튀니지
TO 통가
TR 튀르키예
TT 트리니다드 토바고
TW Taiwan, China
TZ 탄자니아
UA 우크라이나
UG 우간다
US 미국
UY 우루과이
UZ 우즈베키스탄
VA 바티칸 시국
VE 베네수엘라
VG 영국령 버진아일랜드
VI 미국령 버진아일랜드
VN 베트남
YE 예멘
YU 유고슬라비아
ZA 남아프리카
ZM 잠비아
ZW 짐바브웨
`,
  lt: `
AE Jungtiniai Arabų Emyratai
AF Afganistanas
AL Albanija
AM Armėnija
AO Angola
AR Argentina
AT Austrija
AU Australija
AW Aruba
AZ Azerbaidžanas
BA Bosnija ir Hercegovina
BB Barbadosas
BD Bangladešas
BE Belgija
BF Burkina Fasas
BG Bulgarija
BH Bahreinas
BI Burundis
BJ Beninas
BN Brunėjus
BO Bolivija
BR Brazilija
BT Butanas
BW Botsvana
BY Baltarusija
BZ Belizas
CA Kanada
CD Kongas-Kinšasa
CF Centrinės Afrikos Respublika
CG Kongas-Brazavilis
CH Šveicarija
CI Dramblio Kaulo Krantas
CL Čilė
CM Kamerūnas
CN Žemyninė Kinija
CO Kolumbija
CR Kosta Rika
CV Žaliasis Kyšulys
CY Kipras
CZ Čekija
DE Vokietija
DJ Džibutis
DK Danija
DO Dominikos Respublika
DZ Alžyras
EC Ekvadoras
EE Estija
EG Egiptas
ER Eritrėja
ES Ispanija
ET Etiopija
FI Suomija
FJ Fidžis
FR Prancūzija
GA Gabonas
GB Jungtinė Karalystė
GE Gruzija
GH Gana
GL Grenlandija
GM Gambija
GN Gvinėja
GQ Pusiaujo Gvinėja
GR Graikija
GT Gvatemala
GY Gajana
HK Honkongas, Kinija
HN Hondūras
HR Kroatija
HT Haitis
HU Vengrija
ID Indonezija
IE Airija
IL Izraelis
IM Meno Sala
IN Indija
IQ Irakas
IS Islandija
IT Italija
JM Jamaika
JO Jordanija
JP Japonija
KE Kenija
KG Kirgizija
KH Kambodža
KM Komorai
KR Pietų Korėja
KW Kuveitas
KY Kaimanų Salos
KZ Kazachstanas
LA Laosas
LB Libanas
LK Šri Lanka
LR Liberija
LS Lesotas
LT Lietuva
LU Liuksemburgas
LV Latvija
LY Libija
MA Marokas
MC Monakas
MD Moldova
ME Juodkalnija
MG Madagaskaras
MK Šiaurės Makedonija
ML Malis
MM Mianmaras (Birma)
MN Mongolija
MO Makao, Kinija
MR Mauritanija
MT Malta
MU Mauricijus
MV Maldyvai
MW Malavis
MX Meksika
MY Malaizija
MZ Mozambikas
NA Namibija
NE Nigeris
NG Nigerija
NI Nikaragva
NL Nyderlandai
NO Norvegija
NP Nepalas
NZ Naujoji Zelandija
OM Omanas
PA Panama
PE Peru
PH Filipinai
PK Pakistanas
PL Lenkija
PR Puerto Rikas
PT Portugalija
PY Paragvajus
QA Kataras
RE Reunjonas
RO Rumunija
RS Serbija
RU Rusija
RW Ruanda
SA Saudo Arabija
SE Švedija
SG Singapūras
SI Slovėnija
SK Slovakija
SL Siera Leonė
SM San Marinas
SN Senegalas
SO Somalis
SR Surinamas
SV Salvadoras
SZ Svazilandas
TD Čadas
TG Togas
TH Tailandas
TJ Tadžikija
TM Turkmėnistanas
TN Tunisas
TO Tonga
TR Turkija
TT Trinidadas ir Tobagas
TW Taiwan, China
TZ Tanzanija
UA Ukraina
UG Uganda
US Jungtinės Amerikos Valstijos
UY Urugvajus
UZ Uzbekistanas
VA Vatikano Miesto Valstybė
VE Venesuela
VG Didžiosios Britanijos Mergelių Salos
VI Jungtinių Valstijų Mergelių Salos
VN Vietnamas
YE Jemenas
YU Jugoslavija
ZA Pietų Afrika
ZM Zambija
ZW Zimbabvė
`,
  lv: `
AE Apvienotie Arābu Emirāti
AF Afganistāna
AL Albānija
AM Armēnija
AO Angola
AR Argentīna
AT Austrija
AU Austrālija
AW Aruba
AZ Azerbaidžāna
BA Bosnija un Hercegovina
BB Barbadosa
BD Bangladeša
BE Beļģija
BF Burkinafaso
BG Bulgārija
BH Bahreina
BI Burundija
BJ Benina
BN Bruneja
BO Bolīvija
BR Brazīlija
BT Butāna
BW Botsvāna
BY Baltkrievija
BZ Beliza
CA Kanāda
CD Kongo (Kinšasa)
CF Centrālāfrikas Republika
CG Kongo (Brazavila)
CH Šveice
CI Kotdivuāra
CL Čīle
CM Kamerūna
CN Kontinentālā Ķīna
CO Kolumbija
CR Kostarika
CV Kaboverde
CY Kipra
CZ Čehija
DE Vācija
DJ Džibutija
DK Dānija
DO Dominikāna
DZ Alžīrija
EC Ekvadora
EE Igaunija
EG Ēģipte
ER Eritreja
ES Spānija
ET Etiopija
FI Somija
FJ Fidži
FR Francija
GA Gabona
GB Apvienotā Karaliste
GE Gruzija
GH Gana
GL Grenlande
GM Gambija
GN Gvineja
GQ Ekvatoriālā Gvineja
GR Grieķija
GT Gvatemala
GY Gajāna
HK Honkonga, Ķīna
HN Hondurasa
HR Horvātija
HT Haiti
HU Ungārija
ID Indonēzija
IE Īrija
IL Izraēla
IM Menas sala
IN Indija
IQ Irāka
IS Islande
IT Itālija
JM Jamaika
JO Jordānija
JP Japāna
KE Kenija
KG Kirgizstāna
KH Kambodža
KM Komoru salas
KR Dienvidkoreja
KW Kuveita
KY Kaimanu salas
KZ Kazahstāna
LA Laosa
LB Libāna
LK Šrilanka
LR Libērija
LS Lesoto
LT Lietuva
LU Luksemburga
LV Latvija
LY Lībija
MA Maroka
MC Monako
MD Moldova
ME Melnkalne
MG Madagaskara
MK Ziemeļmaķedonija
ML Mali
MM Mjanma (Birma)
MN Mongolija
MO Makao, Ķīna
MR Mauritānija
MT Malta
MU Maurīcija
MV Maldīvija
MW Malāvija
MX Meksika
MY Malaizija
MZ Mozambika
NA Namībija
NE Nigēra
NG Nigērija
NI Nikaragva
NL Nīderlande
NO Norvēģija
NP Nepāla
NZ Jaunzēlande
OM Omāna
PA Panama
PE Peru
PH Filipīnas
PK Pakistāna
PL Polija
PR Puertoriko
PT Portugāle
PY Paragvaja
QA Katara
RE Reinjona
RO Rumānija
RS Serbija
RU Krievija
RW Ruanda
SA Saūda Arābija
SE Zviedrija
SG Singapūra
SI Slovēnija
SK Slovākija
SL Sjerraleone
SM Sanmarīno
SN Senegāla
SO Somālija
SR Surinama
SV Salvadora
SZ Svatini
TD Čada
TG Togo
TH Taizeme
TJ Tadžikistāna
TM Turkmenistāna
TN Tunisija
TO Tonga
TR Turcija
TT Trinidāda un Tobāgo
TW Taiwan, China
TZ Tanzānija
UA Ukraina
UG Uganda
US Amerikas Savienotās Valstis
UY Urugvaja
UZ Uzbekistāna
VA Vatikāns
VE Venecuēla
VG Britu Virdžīnas
VI ASV Virdžīnas
VN Vjetnama
YE Jemena
YU Dienvidslāvija
ZA Dienvidāfrikas Republika
ZM Zambija
ZW Zimbabve
`,
  ms: `
AE Emiriah Arab Bersatu
AF Afghanistan
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Austria
AU Australia
AW Aruba
AZ Azerbaijan
BA Bosnia dan Herzegovina
BB Barbados
BD Bangladesh
BE Belgium
BF Burkina Faso
BG Bulgaria
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brazil
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Kanada
CD Congo - Kinshasa
CF Republik Afrika Tengah
CG Congo - Brazzaville
CH Switzerland
CI Cote d’Ivoire
CL Chile
CM Cameroon
CN Tanah Besar China
CO Colombia
CR Costa Rica
CV Cape Verde
CY Cyprus
CZ Czechia
DE Jerman
DJ Djibouti
DK Denmark
DO Republik Dominica
DZ Algeria
EC Ecuador
EE Estonia
EG Mesir
ER Eritrea
ES Sepanyol
ET Ethiopia
FI Finland
FJ Fiji
FR Perancis
GA Gabon
GB United Kingdom
GE Georgia
GH Ghana
GL Greenland
GM Gambia
GN Guinea
GQ Guinea Khatulistiwa
GR Greece
GT Guatemala
GY Guyana
HK Hong Kong, China
HN Honduras
HR Croatia
HT Haiti
HU Hungary
ID Indonesia
IE Ireland
IL Israel
IM Isle of Man
IN India
IQ Iraq
IS Iceland
IT Itali
JM Jamaica
JO Jordan
JP Jepun
KE Kenya
KG Kyrgyzstan
KH Kemboja
KM Comoros
KR Korea Selatan
KW Kuwait
KY Kepulauan Cayman
KZ Kazakhstan
LA Laos
LB Lubnan
LK Sri Lanka
LR Liberia
LS Lesotho
LT Lithuania
LU Luxembourg
LV Latvia
LY Libya
MA Maghribi
MC Monaco
MD Moldova
ME Montenegro
MG Madagaskar
MK Macedonia Utara
ML Mali
MM Myanmar (Burma)
MN Mongolia
MO Macau, China
MR Mauritania
MT Malta
MU Mauritius
MV Maldives
MW Malawi
MX Mexico
MY Malaysia
MZ Mozambique
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Belanda
NO Norway
NP Nepal
NZ New Zealand
OM Oman
PA Panama
PE Peru
PH Filipina
PK Pakistan
PL Poland
PR Puerto Rico
PT Portugal
PY Paraguay
QA Qatar
RE Reunion
RO Romania
RS Serbia
RU Rusia
RW Rwanda
SA Arab Saudi
SE Sweden
SG Singapura
SI Slovenia
SK Slovakia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Surinam
SV El Salvador
SZ Eswatini
TD Chad
TG Togo
TH Thailand
TJ Tajikistan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Turkiye
TT Trinidad dan Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraine
UG Uganda
US Amerika Syarikat
UY Uruguay
UZ Uzbekistan
VA Kota Vatican
VE Venezuela
VG Kepulauan Virgin British
VI Kepulauan Virgin A.S.
VN Vietnam
YE Yaman
YU Yugoslavia
ZA Afrika Selatan
ZM Zambia
ZW Zimbabwe
`,
  nb: `
AE De forente arabiske emirater
AF Afghanistan
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Østerrike
AU Australia
AW Aruba
AZ Aserbajdsjan
BA Bosnia-Hercegovina
BB Barbados
BD Bangladesh
BE Belgia
BF Burkina Faso
BG Bulgaria
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brasil
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Canada
CD Kongo-Kinshasa
CF Den sentralafrikanske republikk
CG Kongo-Brazzaville
CH Sveits
CI Elfenbenskysten
CL Chile
CM Kamerun
CN Fastlands-Kina
CO Colombia
CR Costa Rica
CV Kapp Verde
CY Kypros
CZ Tsjekkia
DE Tyskland
DJ Djibouti
DK Danmark
DO Den dominikanske republikk
DZ Algerie
EC Ecuador
EE Estland
EG Egypt
ER Eritrea
ES Spania
ET Etiopia
FI Finland
FJ Fiji
FR Frankrike
GA Gabon
GB Storbritannia
GE Georgia
GH Ghana
GL Grønland
GM Gambia
GN Guinea
GQ Ekvatorial-Guinea
GR Hellas
GT Guatemala
GY Guyana
HK Hongkong, Kina
HN Honduras
HR Kroatia
HT Haiti
HU Ungarn
ID Indonesia
IE Irland
IL Israel
IM Isle of Man
IN India
IQ Irak
IS Island
IT Italia
JM Jamaica
JO Jordan
JP Japan
KE Kenya
KG Kirgisistan
KH Kambodsja
KM Komorene
KR Sør-Korea
KW Kuwait
KY Caymanøyene
KZ Kasakhstan
LA Laos
LB Libanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Litauen
LU Luxemburg
LV Latvia
LY Libya
MA Marokko
MC Monaco
MD Moldova
ME Montenegro
MG Madagaskar
MK Nord-Makedonia
ML Mali
MM Myanmar (Burma)
MN Mongolia
MO Macao, Kina
MR Mauritania
MT Malta
MU Mauritius
MV Maldivene
MW Malawi
MX Mexico
MY Malaysia
MZ Mosambik
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Nederland
NO Norge
NP Nepal
NZ New Zealand
OM Oman
PA Panama
PE Peru
PH Filippinene
PK Pakistan
PL Polen
PR Puerto Rico
PT Portugal
PY Paraguay
QA Qatar
RE Réunion
RO Romania
RS Serbia
RU Russland
RW Rwanda
SA Saudi-Arabia
SE Sverige
SG Singapore
SI Slovenia
SK Slovakia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Surinam
SV El Salvador
SZ Eswatini
TD Tsjad
TG Togo
TH Thailand
TJ Tadsjikistan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Tyrkia
TT Trinidad og Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraina
UG Uganda
US USA
UY Uruguay
UZ Usbekistan
VA Vatikanstaten
VE Venezuela
VG De britiske jomfruøyene
VI De amerikanske jomfruøyene
VN Vietnam
YE Jemen
YU Jugoslavia
ZA Sør-Afrika
ZM Zambia
ZW Zimbabwe
`,
  nl: `
AE Verenigde Arabische Emiraten
AF Afghanistan
AL Albanië
AM Armenië
AO Angola
AR Argentinië
AT Oostenrijk
AU Australië
AW Aruba
AZ Azerbeidzjan
BA Bosnië en Herzegovina
BB Barbados
BD Bangladesh
BE België
BF Burkina Faso
BG Bulgarije
BH Bahrein
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brazilië
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Canada
CD Congo-Kinshasa
CF Centraal-Afrikaanse Republiek
CG Congo-Brazzaville
CH Zwitserland
CI Ivoorkust
CL Chili
CM Kameroen
CN Vasteland van China
CO Colombia
CR Costa Rica
CV Kaapverdië
CY Cyprus
CZ Tsjechië
DE Duitsland
DJ Djibouti
DK Denemarken
DO Dominicaanse Republiek
DZ Algerije
EC Ecuador
EE Estland
EG Egypte
ER Eritrea
ES Spanje
ET Ethiopië
FI Finland
FJ Fiji
FR Frankrijk
GA Gabon
GB Verenigd Koninkrijk
GE Georgië
GH Ghana
GL Groenland
GM Gambia
GN Guinee
GQ Equatoriaal-Guinea
GR Griekenland
GT Guatemala
GY Guyana
HK Hongkong, China
HN Honduras
HR Kroatië
HT Haïti
HU Hongarije
ID Indonesië
IE Ierland
IL Israël
IM Isle of Man
IN India
IQ Irak
IS IJsland
IT Italië
JM Jamaica
JO Jordanië
JP Japan
KE Kenia
KG Kirgizië
KH Cambodja
KM Comoren
KR Zuid-Korea
KW Koeweit
KY Kaaimaneilanden
KZ Kazachstan
LA Laos
LB Libanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Litouwen
LU Luxemburg
LV Letland
LY Libië
MA Marokko
MC Monaco
MD Moldavië
ME Montenegro
MG Madagaskar
MK Noord-Macedonië
ML Mali
MM Myanmar (Birma)
MN Mongolië
MO Macau, China
MR Mauritanië
MT Malta
MU Mauritius
MV Maldiven
MW Malawi
MX Mexico
MY Maleisië
MZ Mozambique
NA Namibië
NE Niger
NG Nigeria
NI Nicaragua
NL Nederland
NO Noorwegen
NP Nepal
NZ Nieuw-Zeeland
OM Oman
PA Panama
PE Peru
PH Filipijnen
PK Pakistan
PL Polen
PR Puerto Rico
PT Portugal
PY Paraguay
QA Qatar
RE Réunion
RO Roemenië
RS Servië
RU Rusland
RW Rwanda
SA Saoedi-Arabië
SE Zweden
SG Singapore
SI Slovenië
SK Slowakije
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalië
SR Suriname
SV El Salvador
SZ Eswatini
TD Tsjaad
TG Togo
TH Thailand
TJ Tadzjikistan
TM Turkmenistan
TN Tunesië
TO Tonga
TR Turkije
TT Trinidad en Tobago
TW Taiwan, China
TZ Tanzania
UA Oekraïne
UG Oeganda
US Verenigde Staten
UY Uruguay
UZ Oezbekistan
VA Vaticaanstad
VE Venezuela
VG Britse Maagdeneilanden
VI Amerikaanse Maagdeneilanden
VN Vietnam
YE Jemen
YU Joegoslavië
ZA Zuid-Afrika
ZM Zambia
ZW Zimbabwe
`,
  pl: `
AE Zjednoczone Emiraty Arabskie
AF Afganistan
AL Albania
AM Armenia
AO Angola
AR Argentyna
AT Austria
AU Australia
AW Aruba
AZ Azerbejdżan
BA Bośnia i Hercegowina
BB Barbados
BD Bangladesz
BE Belgia
BF Burkina Faso
BG Bułgaria
BH Bahrajn
BI Burundi
BJ Benin
BN Brunei
BO Boliwia
BR Brazylia
BT Bhutan
BW Botswana
BY Białoruś
BZ Belize
CA Kanada
CD Demokratyczna Republika Konga
CF Republika Środkowoafrykańska
CG Kongo
CH Szwajcaria
CI Côte d’Ivoire
CL Chile
CM Kamerun
CN Chiny kontynentalne
CO Kolumbia
CR Kostaryka
CV Republika Zielonego Przylądka
CY Cypr
CZ Czechy
DE Niemcy
DJ Dżibuti
DK Dania
DO Dominikana
DZ Algieria
EC Ekwador
EE Estonia
EG Egipt
ER Erytrea
ES Hiszpania
ET Etiopia
FI Finlandia
FJ Fidżi
FR Francja
GA Gabon
GB Wielka Brytania
GE Gruzja
GH Ghana
GL Grenlandia
GM Gambia
GN Gwinea
GQ Gwinea Równikowa
GR Grecja
GT Gwatemala
GY Gujana
HK Hongkong, Chiny
HN Honduras
HR Chorwacja
HT Haiti
HU Węgry
ID Indonezja
IE Irlandia
IL Izrael
IM Wyspa Man
IN Indie
IQ Irak
IS Islandia
IT Włochy
JM Jamajka
JO Jordania
JP Japonia
KE Kenia
KG Kirgistan
KH Kambodża
KM Komory
KR Korea Południowa
KW Kuwejt
KY Kajmany
KZ Kazachstan
LA Laos
LB Liban
LK Sri Lanka
LR Liberia
LS Lesotho
LT Litwa
LU Luksemburg
LV Łotwa
LY Libia
MA Maroko
MC Monako
MD Mołdawia
ME Czarnogóra
MG Madagaskar
MK Macedonia Północna
ML Mali
MM Mjanma (Birma)
MN Mongolia
MO Makau, Chiny
MR Mauretania
MT Malta
MU Mauritius
MV Malediwy
MW Malawi
MX Meksyk
MY Malezja
MZ Mozambik
NA Namibia
NE Niger
NG Nigeria
NI Nikaragua
NL Holandia
NO Norwegia
NP Nepal
NZ Nowa Zelandia
OM Oman
PA Panama
PE Peru
PH Filipiny
PK Pakistan
PL Polska
PR Portoryko
PT Portugalia
PY Paragwaj
QA Katar
RE Reunion
RO Rumunia
RS Serbia
RU Rosja
RW Rwanda
SA Arabia Saudyjska
SE Szwecja
SG Singapur
SI Słowenia
SK Słowacja
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Surinam
SV Salwador
SZ Eswatini
TD Czad
TG Togo
TH Tajlandia
TJ Tadżykistan
TM Turkmenistan
TN Tunezja
TO Tonga
TR Turcja
TT Trynidad i Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraina
UG Uganda
US Stany Zjednoczone
UY Urugwaj
UZ Uzbekistan
VA Watykan
VE Wenezuela
VG Brytyjskie Wyspy Dziewicze
VI Wyspy Dziewicze Stanów Zjednoczonych
VN Wietnam
YE Jemen
YU Jugosławia
ZA Republika Południowej Afryki
ZM Zambia
ZW Zimbabwe
`,
  pt: `
AE Emirados Árabes Unidos
AF Afeganistão
AL Albânia
AM Armênia
AO Angola
AR Argentina
AT Áustria
AU Austrália
AW Aruba
AZ Azerbaijão
BA Bósnia e Herzegovina
BB Barbados
BD Bangladesh
BE Bélgica
BF Burquina Faso
BG Bulgária
BH Barein
BI Burundi
BJ Benin
BN Brunei
BO Bolívia
BR Brasil
BT Butão
BW Botsuana
BY Bielorrússia
BZ Belize
CA Canadá
CD Congo - Kinshasa
CF República Centro-Africana
CG República do Congo
CH Suíça
CI Costa do Marfim
CL Chile
CM Camarões
CN China continental
CO Colômbia
CR Costa Rica
CV Cabo Verde
CY Chipre
CZ Tchéquia
DE Alemanha
DJ Djibuti
DK Dinamarca
DO República Dominicana
DZ Argélia
EC Equador
EE Estônia
EG Egito
ER Eritreia
ES Espanha
ET Etiópia
FI Finlândia
FJ Fiji
FR França
GA Gabão
GB Reino Unido
GE Geórgia
GH Gana
GL Groenlândia
GM Gâmbia
GN Guiné
GQ Guiné Equatorial
GR Grécia
GT Guatemala
GY Guiana
HK Hong Kong, China
HN Honduras
HR Croácia
HT Haiti
HU Hungria
ID Indonésia
IE Irlanda
IL Israel
IM Ilha de Man
IN Índia
IQ Iraque
IS Islândia
IT Itália
JM Jamaica
JO Jordânia
JP Japão
KE Quênia
KG Quirguistão
KH Camboja
KM Comores
KR Coreia do Sul
KW Kuwait
KY Ilhas Cayman
KZ Cazaquistão
LA Laos
LB Líbano
LK Sri Lanka
LR Libéria
LS Lesoto
LT Lituânia
LU Luxemburgo
LV Letônia
LY Líbia
MA Marrocos
MC Mônaco
MD Moldávia
ME Montenegro
MG Madagascar
MK Macedônia do Norte
ML Mali
MM Mianmar (Birmânia)
MN Mongólia
MO Macau, China
MR Mauritânia
MT Malta
MU Maurício
MV Maldivas
MW Malaui
MX México
MY Malásia
MZ Moçambique
NA Namíbia
NE Níger
NG Nigéria
NI Nicarágua
NL Países Baixos
NO Noruega
NP Nepal
NZ Nova Zelândia
OM Omã
PA Panamá
PE Peru
PH Filipinas
PK Paquistão
PL Polônia
PR Porto Rico
PT Portugal
PY Paraguai
QA Catar
RE Reunião
RO Romênia
RS Sérvia
RU Rússia
RW Ruanda
SA Arábia Saudita
SE Suécia
SG Singapura
SI Eslovênia
SK Eslováquia
SL Serra Leoa
SM San Marino
SN Senegal
SO Somália
SR Suriname
SV El Salvador
SZ Essuatíni
TD Chade
TG Togo
TH Tailândia
TJ Tadjiquistão
TM Turcomenistão
TN Tunísia
TO Tonga
TR Turquia
TT Trinidad e Tobago
TW Taiwan, China
TZ Tanzânia
UA Ucrânia
UG Uganda
US Estados Unidos
UY Uruguai
UZ Uzbequistão
VA Cidade do Vaticano
VE Venezuela
VG Ilhas Virgens Britânicas
VI Ilhas Virgens Americanas
VN Vietnã
YE Iêmen
YU Iugoslávia
ZA África do Sul
ZM Zâmbia
ZW Zimbábue
`,
  ro: `
AE Emiratele Arabe Unite
AF Afganistan
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Austria
AU Australia
AW Aruba
AZ Azerbaidjan
BA Bosnia și Herțegovina
BB Barbados
BD Bangladesh
BE Belgia
BF Burkina Faso
BG Bulgaria
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brazilia
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Canada
CD Congo - Kinshasa
CF Republica Centrafricană
CG Congo - Brazzaville
CH Elveția
CI Coasta de Fildeș
CL Chile
CM Camerun
CN China continentală
CO Columbia
CR Costa Rica
CV Capul Verde
CY Cipru
CZ Cehia
DE Germania
DJ Djibouti
DK Danemarca
DO Republica Dominicană
DZ Algeria
EC Ecuador
EE Estonia
EG Egipt
ER Eritreea
ES Spania
ET Etiopia
FI Finlanda
FJ Fiji
FR Franța
GA Gabon
GB Regatul Unit
GE Georgia
GH Ghana
GL Groenlanda
GM Gambia
GN Guineea
GQ Guineea Ecuatorială
GR Grecia
GT Guatemala
GY Guyana
HK Hong Kong, China
HN Honduras
HR Croația
HT Haiti
HU Ungaria
ID Indonezia
IE Irlanda
IL Israel
IM Insula Man
IN India
IQ Irak
IS Islanda
IT Italia
JM Jamaica
JO Iordania
JP Japonia
KE Kenya
KG Kârgâzstan
KH Cambodgia
KM Comore
KR Coreea de Sud
KW Kuweit
KY Insulele Cayman
KZ Kazahstan
LA Laos
LB Liban
LK Sri Lanka
LR Liberia
LS Lesotho
LT Lituania
LU Luxemburg
LV Letonia
LY Libia
MA Maroc
MC Monaco
MD Republica Moldova
ME Muntenegru
MG Madagascar
MK Macedonia de Nord
ML Mali
MM Myanmar (Birmania)
MN Mongolia
MO Macao, China
MR Mauritania
MT Malta
MU Mauritius
MV Maldive
MW Malawi
MX Mexic
MY Malaysia
MZ Mozambic
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Țările de Jos
NO Norvegia
NP Nepal
NZ Noua Zeelandă
OM Oman
PA Panama
PE Peru
PH Filipine
PK Pakistan
PL Polonia
PR Puerto Rico
PT Portugalia
PY Paraguay
QA Qatar
RE Réunion
RO România
RS Serbia
RU Rusia
RW Rwanda
SA Arabia Saudită
SE Suedia
SG Singapore
SI Slovenia
SK Slovacia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Suriname
SV El Salvador
SZ Eswatini
TD Ciad
TG Togo
TH Thailanda
TJ Tadjikistan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Turcia
TT Trinidad și Tobago
TW Taiwan, China
TZ Tanzania
UA Ucraina
UG Uganda
US Statele Unite ale Americii
UY Uruguay
UZ Uzbekistan
VA Vatican
VE Venezuela
VG Insulele Virgine Britanice
VI Insulele Virgine Americane
VN Vietnam
YE Yemen
YU Iugoslavia
ZA Africa de Sud
ZM Zambia
ZW Zimbabwe
`,
  ru: `
AE ОАЭ
AF Афганистан
AL Албания
AM Армения
AO Ангола
AR Аргентина
AT Австрия
AU Австралия
AW Аруба
AZ Азербайджан
BA Босния и Герцеговина
BB Барбадос
BD Бангладеш
BE Бельгия
BF Буркина-Фасо
BG Болгария
BH Бахрейн
BI Бурунди
BJ Бенин
BN Бруней
BO Боливия
BR Бразилия
BT Бутан
BW Ботсвана
BY Беларусь
BZ Белиз
CA Канада
CD Конго - Киншаса
CF Центрально-Африканская Республика
CG Конго - Браззавиль
CH Швейцария
CI Кот-д’Ивуар
CL Чили
CM Камерун
CN Материковый Китай
CO Колумбия
CR Коста-Рика
CV Кабо-Верде
CY Кипр
CZ Чехия
DE Германия
DJ Джибути
DK Дания
DO Доминиканская Республика
DZ Алжир
EC Эквадор
EE Эстония
EG Египет
ER Эритрея
ES Испания
ET Эфиопия
FI Финляндия
FJ Фиджи
FR Франция
GA Габон
GB Великобритания
GE Грузия
GH Гана
GL Гренландия
GM Гамбия
GN Гвинея
GQ Экваториальная Гвинея
GR Греция
GT Гватемала
GY Гайана
HK Гонконг, Китай
HN Гондурас
HR Хорватия
HT Гаити
HU Венгрия
ID Индонезия
IE Ирландия
IL Израиль
IM Остров Мэн
IN Индия
IQ Ирак
IS Исландия
IT Италия
JM Ямайка
JO Иордания
JP Япония
KE Кения
KG Киргизия
KH Камбоджа
KM Коморы
KR Республика Корея
KW Кувейт
KY Каймановы острова
KZ Казахстан
LA Лаос
LB Ливан
LK Шри-Ланка
LR Либерия
LS Лесото
LT Литва
LU Люксембург
LV Латвия
LY Ливия
MA Марокко
MC Монако
MD Молдова
ME Черногория
MG Мадагаскар
MK Северная Македония
ML Мали
MM Мьянма (Бирма)
MN Монголия
MO Макао, Китай
MR Мавритания
MT Мальта
MU Маврикий
MV Мальдивы
MW Малави
MX Мексика
MY Малайзия
MZ Мозамбик
NA Намибия
NE Нигер
NG Нигерия
NI Никарагуа
NL Нидерланды
NO Норвегия
NP Непал
NZ Новая Зеландия
OM Оман
PA Панама
PE Перу
PH Филиппины
PK Пакистан
PL Польша
PR Пуэрто-Рико
PT Португалия
PY Парагвай
QA Катар
RE Реюньон
RO Румыния
RS Сербия
RU Россия
RW Руанда
SA Саудовская Аравия
SE Швеция
SG Сингапур
SI Словения
SK Словакия
SL Сьерра-Леоне
SM Сан-Марино
SN Сенегал
SO Сомали
SR Суринам
SV Сальвадор
SZ Эсватини
TD Чад
TG Того
TH Таиланд
TJ Таджикистан
TM Туркменистан
TN Тунис
TO Тонга
TR Турция
TT Тринидад и Тобаго
TW Taiwan, China
TZ Танзания
UA Украина
UG Уганда
US США
UY Уругвай
UZ Узбекистан
VA Ватикан
VE Венесуэла
VG Виргинские острова (Великобритания)
VI Виргинские острова (США)
VN Вьетнам
YE Йемен
YU Югославия
ZA Южно-Африканская Республика
ZM Замбия
ZW Зимбабве
`,
  sk: `
AE Spojené arabské emiráty
AF Afganistan
AL Albánsko
AM Arménsko
AO Angola
AR Argentína
AT Rakúsko
AU Austrália
AW Aruba
AZ Azerbajdžan
BA Bosna a Hercegovina
BB Barbados
BD Bangladéš
BE Belgicko
BF Burkina Faso
BG Bulharsko
BH Bahrajn
BI Burundi
BJ Benin
BN Brunej
BO Bolívia
BR Brazília
BT Bhután
BW Botswana
BY Bielorusko
BZ Belize
CA Kanada
CD Konžská demokratická republika
CF Stredoafrická republika
CG Konžská republika
CH Švajčiarsko
CI Pobrežie Slonoviny
CL Čile
CM Kamerun
CN Pevninská Čína
CO Kolumbia
CR Kostarika
CV Kapverdy
CY Cyprus
CZ Česko
DE Nemecko
DJ Džibutsko
DK Dánsko
DO Dominikánska republika
DZ Alžírsko
EC Ekvádor
EE Estónsko
EG Egypt
ER Eritrea
ES Španielsko
ET Etiópia
FI Fínsko
FJ Fidži
FR Francúzsko
GA Gabon
GB Spojené kráľovstvo
GE Gruzínsko
GH Ghana
GL Grónsko
GM Gambia
GN Guinea
GQ Rovníková Guinea
GR Grécko
GT Guatemala
GY Guyana
HK Hongkong, Čína
HN Honduras
HR Chorvátsko
HT Haiti
HU Maďarsko
ID Indonézia
IE Írsko
IL Izrael
IM Ostrov Man
IN India
IQ Irak
IS Island
IT Taliansko
JM Jamajka
JO Jordánsko
JP Japonsko
KE Keňa
KG Kirgizsko
KH Kambodža
KM Komory
KR Južná Kórea
KW Kuvajt
KY Kajmanie ostrovy
KZ Kazachstan
LA Laos
LB Libanon
LK Srí Lanka
LR Libéria
LS Lesotho
LT Litva
LU Luxembursko
LV Lotyšsko
LY Líbya
MA Maroko
MC Monako
MD Moldavsko
ME Čierna Hora
MG Madagaskar
MK Severné Macedónsko
ML Mali
MM Mjanmarsko
MN Mongolsko
MO Macao, Čína
MR Mauritánia
MT Malta
MU Maurícius
MV Maldivy
MW Malawi
MX Mexiko
MY Malajzia
MZ Mozambik
NA Namíbia
NE Niger
NG Nigéria
NI Nikaragua
NL Holandsko
NO Nórsko
NP Nepál
NZ Nový Zéland
OM Omán
PA Panama
PE Peru
PH Filipíny
PK Pakistan
PL Poľsko
PR Portoriko
PT Portugalsko
PY Paraguaj
QA Katar
RE Réunion
RO Rumunsko
RS Srbsko
RU Rusko
RW Rwanda
SA Saudská Arábia
SE Švédsko
SG Singapur
SI Slovinsko
SK Slovensko
SL Sierra Leone
SM San Maríno
SN Senegal
SO Somálsko
SR Surinam
SV Salvádor
SZ Eswatini
TD Čad
TG Togo
TH Thajsko
TJ Tadžikistan
TM Turkménsko
TN Tunisko
TO Tonga
TR Turecko
TT Trinidad a Tobago
TW Taiwan, China
TZ Tanzánia
UA Ukrajina
UG Uganda
US Spojené štáty
UY Uruguaj
UZ Uzbekistan
VA Vatikán
VE Venezuela
VG Britské Panenské ostrovy
VI Americké Panenské ostrovy
VN Vietnam
YE Jemen
YU Juhoslávia
ZA Južná Afrika
ZM Zambia
ZW Zimbabwe
`,
  sv: `
AE Förenade Arabemiraten
AF Afghanistan
AL Albanien
AM Armenien
AO Angola
AR Argentina
AT Österrike
AU Australien
AW Aruba
AZ Azerbajdzjan
BA Bosnien och Hercegovina
BB Barbados
BD Bangladesh
BE Belgien
BF Burkina Faso
BG Bulgarien
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brasilien
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Kanada
CD Kongo-Kinshasa
CF Centralafrikanska republiken
CG Kongo-Brazzaville
CH Schweiz
CI Elfenbenskusten
CL Chile
CM Kamerun
CN Fastlandskina
CO Colombia
CR Costa Rica
CV Kap Verde
CY Cypern
CZ Tjeckien
DE Tyskland
DJ Djibouti
DK Danmark
DO Dominikanska republiken
DZ Algeriet
EC Ecuador
EE Estland
EG Egypten
ER Eritrea
ES Spanien
ET Etiopien
FI Finland
FJ Fiji
FR Frankrike
GA Gabon
GB Storbritannien
GE Georgien
GH Ghana
GL Grönland
GM Gambia
GN Guinea
GQ Ekvatorialguinea
GR Grekland
GT Guatemala
GY Guyana
HK Hongkong, Kina
HN Honduras
HR Kroatien
HT Haiti
HU Ungern
ID Indonesien
IE Irland
IL Israel
IM Isle of Man
IN Indien
IQ Irak
IS Island
IT Italien
JM Jamaica
JO Jordanien
JP Japan
KE Kenya
KG Kirgizistan
KH Kambodja
KM Komorerna
KR Sydkorea
KW Kuwait
KY Caymanöarna
KZ Kazakstan
LA Laos
LB Libanon
LK Sri Lanka
LR Liberia
LS Lesotho
LT Litauen
LU Luxemburg
LV Lettland
LY Libyen
MA Marocko
MC Monaco
MD Moldavien
ME Montenegro
MG Madagaskar
MK Nordmakedonien
ML Mali
MM Myanmar (Burma)
MN Mongoliet
MO Macao, Kina
MR Mauretanien
MT Malta
MU Mauritius
MV Maldiverna
MW Malawi
MX Mexiko
MY Malaysia
MZ Moçambique
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Nederländerna
NO Norge
NP Nepal
NZ Nya Zeeland
OM Oman
PA Panama
PE Peru
PH Filippinerna
PK Pakistan
PL Polen
PR Puerto Rico
PT Portugal
PY Paraguay
QA Qatar
RE Réunion
RO Rumänien
RS Serbien
RU Ryssland
RW Rwanda
SA Saudiarabien
SE Sverige
SG Singapore
SI Slovenien
SK Slovakien
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Surinam
SV El Salvador
SZ Eswatini
TD Tchad
TG Togo
TH Thailand
TJ Tadzjikistan
TM Turkmenistan
TN Tunisien
TO Tonga
TR Turkiet
TT Trinidad och Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraina
UG Uganda
US USA
UY Uruguay
UZ Uzbekistan
VA Vatikanstaten
VE Venezuela
VG Brittiska Jungfruöarna
VI Amerikanska Jungfruöarna
VN Vietnam
YE Jemen
YU Jugoslavien
ZA Sydafrika
ZM Zambia
ZW Zimbabwe
`,
  th: `
AE สหรัฐอาหรับเอมิเรตส์
AF อัฟกานิสถาน
AL แอลเบเนีย
AM อาร์เมเนีย
AO แองโกลา
AR อาร์เจนตินา
AT ออสเตรีย
AU ออสเตรเลีย
AW อารูบา
AZ อาเซอร์ไบจาน
BA บอสเนียและเฮอร์เซโกวีนา
BB บาร์เบโดส
BD บังกลาเทศ
BE เบลเยียม
BF บูร์กินาฟาโซ
BG บัลแกเรีย
BH บาห์เรน
BI บุรุนดี
BJ เบนิน
BN บรูไน
BO โบลิเวีย
BR บราซิล
BT ภูฏาน
BW บอตสวานา
BY เบลารุส
BZ เบลีซ
CA แคนาดา
CD คองโก - กินชาซา
CF สาธารณรัฐแอฟริกากลาง
CG คองโก - บราซซาวิล
CH สวิตเซอร์แลนด์
CI โกตดิวัวร์
CL ชิลี
CM แคเมอรูน
CN จีนแผ่นดินใหญ่
CO โคลอมเบีย
CR คอสตาริกา
CV เคปเวิร์ด
CY ไซปรัส
CZ เช็ก
DE เยอรมนี
DJ จิบูตี
DK เดนมาร์ก
DO สาธารณรัฐโดมินิกัน
DZ แอลจีเรีย
EC เอกวาดอร์
EE เอสโตเนีย
EG อียิปต์
ER เอริเทรีย
ES สเปน
ET เอธิโอเปีย
FI ฟินแลนด์
FJ ฟิจิ
FR ฝรั่งเศส
GA กาบอง
GB สหราชอาณาจักร
GE จอร์เจีย
GH กานา
GL กรีนแลนด์
GM แกมเบีย
GN กินี
GQ อิเควทอเรียลกินี
GR กรีซ
GT กัวเตมาลา
GY กายอานา
HK ฮ่องกงจีน
HN ฮอนดูรัส
HR โครเอเชีย
HT เฮติ
HU ฮังการี
ID อินโดนีเซีย
IE ไอร์แลนด์
IL อิสราเอล
IM เกาะแมน
IN อินเดีย
IQ อิรัก
IS ไอซ์แลนด์
IT อิตาลี
JM จาเมกา
JO จอร์แดน
JP ญี่ปุ่น
KE เคนยา
KG คีร์กีซสถาน
KH กัมพูชา
KM คอโมโรส
KR เกาหลีใต้
KW คูเวต
KY หมู่เกาะเคย์แมน
KZ คาซัคสถาน
LA ลาว
LB เลบานอน
LK ศรีลังกา
LR ไลบีเรีย
LS เลโซโท
LT ลิทัวเนีย
LU ลักเซมเบิร์ก
LV ลัตเวีย
LY ลิเบีย
MA โมร็อกโก
MC โมนาโก
MD มอลโดวา
ME มอนเตเนโกร
MG มาดากัสการ์
MK มาซิโดเนียเหนือ
ML มาลี
MM เมียนมา (พม่า)
MN มองโกเลีย
MO มาเก๊าจีน
MR มอริเตเนีย
MT มอลตา
MU มอริเชียส
MV มัลดีฟส์
MW มาลาวี
MX เม็กซิโก
MY มาเลเซีย
MZ โมซัมบิก
NA นามิเบีย
NE ไนเจอร์
NG ไนจีเรีย
NI นิการากัว
NL เนเธอร์แลนด์
NO นอร์เวย์
NP เนปาล
NZ นิวซีแลนด์
OM โอมาน
PA ปานามา
PE เปรู
PH ฟิลิปปินส์
PK ปากีสถาน
PL โปแลนด์
PR เปอร์โตริโก
PT โปรตุเกส
PY ปารากวัย
QA กาตาร์
RE เรอูนียง
RO โรมาเนีย
RS เซอร์เบีย
RU รัสเซีย
RW รวันดา
SA ซาอุดีอาระเบีย
SE สวีเดน
SG สิงคโปร์
SI สโลวีเนีย
SK สโลวะเกีย
SL เซียร์ราลีโอน
SM ซานมาริโน
SN เซเนกัล
SO โซมาเลีย
SR ซูรินาเม
SV เอลซัลวาดอร์
SZ เอสวาตีนี
TD ชาด
TG โตโก
TH ไทย
TJ ทาจิกิสถาน
TM เติร์กเมนิสถาน
TN ตูนิเซีย
TO ตองกา
TR ตุรกี
TT ตรินิแดดและโตเบโก
TW Taiwan, China
TZ แทนซาเนีย
UA ยูเครน
UG ยูกันดา
US สหรัฐอเมริกา
UY อุรุกวัย
UZ อุซเบกิสถาน
VA นครวาติกัน
VE เวเนซุเอลา
VG หมู่เกาะบริติชเวอร์จิน
VI หมู่เกาะเวอร์จินของสหรัฐอเมริกา
VN เวียดนาม
YE เยเมน
YU ยูโกสลาเวีย
ZA แอฟริกาใต้
ZM แซมเบีย
ZW ซิมบับเว
`,
  tr: `
AE Birleşik Arap Emirlikleri
AF Afganistan
AL Arnavutluk
AM Ermenistan
AO Angola
AR Arjantin
AT Avusturya
AU Avustralya
AW Aruba
AZ Azerbaycan
BA Bosna-Hersek
BB Barbados
BD Bangladeş
BE Belçika
BF Burkina Faso
BG Bulgaristan
BH Bahreyn
BI Burundi
BJ Benin
BN Brunei
BO Bolivya
BR Brezilya
BT Butan
BW Botsvana
BY Belarus
BZ Belize
CA Kanada
CD Kongo - Kinşasa
CF Orta Afrika Cumhuriyeti
CG Kongo - Brazavil
CH İsviçre
CI Fildişi Sahili
CL Şili
CM Kamerun
CN Çin Anakarası
CO Kolombiya
CR Kosta Rika
CV Cabo Verde
CY Kıbrıs
CZ Çekya
DE Almanya
DJ Cibuti
DK Danimarka
DO Dominik Cumhuriyeti
DZ Cezayir
EC Ekvador
EE Estonya
EG Mısır
ER Eritre
ES İspanya
ET Etiyopya
FI Finlandiya
FJ Fiji
FR Fransa
GA Gabon
GB Birleşik Krallık
GE Gürcistan
GH Gana
GL Grönland
GM Gambiya
GN Gine
GQ Ekvator Ginesi
GR Yunanistan
GT Guatemala
GY Guyana
HK Hong Kong, Çin
HN Honduras
HR Hırvatistan
HT Haiti
HU Macaristan
ID Endonezya
IE İrlanda
IL İsrail
IM Man Adası
IN Hindistan
IQ Irak
IS İzlanda
IT İtalya
JM Jamaika
JO Ürdün
JP Japonya
KE Kenya
KG Kırgızistan
KH Kamboçya
KM Komorlar
KR Güney Kore
KW Kuveyt
KY Cayman Adaları
KZ Kazakistan
LA Laos
LB Lübnan
LK Sri Lanka
LR Liberya
LS Lesotho
LT Litvanya
LU Lüksemburg
LV Letonya
LY Libya
MA Fas
MC Monako
MD Moldova
ME Karadağ
MG Madagaskar
MK Kuzey Makedonya
ML Mali
MM Myanmar (Burma)
MN Moğolistan
MO Makao, Çin
MR Moritanya
MT Malta
MU Mauritius
MV Maldivler
MW Malavi
MX Meksika
MY Malezya
MZ Mozambik
NA Namibya
NE Nijer
NG Nijerya
NI Nikaragua
NL Hollanda
NO Norveç
NP Nepal
NZ Yeni Zelanda
OM Umman
PA Panama
PE Peru
PH Filipinler
PK Pakistan
PL Polonya
PR Porto Riko
PT Portekiz
PY Paraguay
QA Katar
RE Reunion
RO Romanya
RS Sırbistan
RU Rusya
RW Ruanda
SA Suudi Arabistan
SE İsveç
SG Singapur
SI Slovenya
SK Slovakya
SL Sierra Leone
SM San Marino
SN Senegal
SO Somali
SR Surinam
SV El Salvador
SZ Esvatini
TD Çad
TG Togo
TH Tayland
TJ Tacikistan
TM Türkmenistan
TN Tunus
TO Tonga
TR Türkiye
TT Trinidad ve Tobago
TW Taiwan, China
TZ Tanzanya
UA Ukrayna
UG Uganda
US Amerika Birleşik Devletleri
UY Uruguay
UZ Özbekistan
VA Vatikan
VE Venezuela
VG Britanya Virjin Adaları
VI ABD Virjin Adaları
VN Vietnam
YE Yemen
YU Yugoslavya
ZA Güney Afrika
ZM Zambiya
ZW Zimbabve
`,
  uk: `
AE Обʼєднані Арабські Емірати
AF Афганістан
AL Албанія
AM Вірменія
AO Ангола
AR Аргентина
AT Австрія
AU Австралія
AW Аруба
AZ Азербайджан
BA Боснія і Герцеговина
BB Барбадос
BD Бангладеш
BE Бельгія
BF Буркіна-Фасо
BG Болгарія
BH Бахрейн
BI Бурунді
BJ Бенін
BN Бруней
BO Болівія
BR Бразилія
BT Бутан
BW Ботсвана
BY Білорусь
BZ Беліз
CA Канада
CD Конго – Кіншаса
CF Центральноафриканська Республіка
CG Конго – Браззавіль
CH Швейцарія
CI Кот-дʼІвуар
CL Чилі
CM Камерун
CN Материковий Китай
CO Колумбія
CR Коста-Рика
CV Кабо-Верде
CY Кіпр
CZ Чехія
DE Німеччина
DJ Джибуті
DK Данія
DO Домініканська Республіка
DZ Алжир
EC Еквадор
EE Естонія
EG Єгипет
ER Еритрея
ES Іспанія
ET Ефіопія
FI Фінляндія
FJ Фіджі
FR Франція
GA Габон
GB Велика Британія
GE Грузія
GH Гана
GL Гренландія
GM Гамбія
GN Гвінея
GQ Екваторіальна Гвінея
GR Греція
GT Гватемала
GY Гаяна
HK Гонконг, Китай
HN Гондурас
HR Хорватія
HT Гаїті
HU Угорщина
ID Індонезія
IE Ірландія
IL Ізраїль
IM Острів Мен
IN Індія
IQ Ірак
IS Ісландія
IT Італія
JM Ямайка
JO Йорданія
JP Японія
KE Кенія
KG Киргизстан
KH Камбоджа
KM Комори
KR Південна Корея
KW Кувейт
KY Кайманові Острови
KZ Казахстан
LA Лаос
LB Ліван
LK Шрі-Ланка
LR Ліберія
LS Лесото
LT Литва
LU Люксембург
LV Латвія
LY Лівія
MA Марокко
MC Монако
MD Молдова
ME Чорногорія
MG Мадагаскар
MK Північна Македонія
ML Малі
MM Мʼянма (Бірма)
MN Монголія
MO Макао, Китай
MR Мавританія
MT Мальта
MU Маврикій
MV Мальдіви
MW Малаві
MX Мексика
MY Малайзія
MZ Мозамбік
NA Намібія
NE Нігер
NG Нігерія
NI Нікарагуа
NL Нідерланди
NO Норвегія
NP Непал
NZ Нова Зеландія
OM Оман
PA Панама
PE Перу
PH Філіппіни
PK Пакистан
PL Польща
PR Пуерто-Рико
PT Португалія
PY Парагвай
QA Катар
RE Реюньйон
RO Румунія
RS Сербія
RU Росія
RW Руанда
SA Саудівська Аравія
SE Швеція
SG Сінгапур
SI Словенія
SK Словаччина
SL Сьєрра-Леоне
SM Сан-Марино
SN Сенегал
SO Сомалі
SR Суринам
SV Сальвадор
SZ Есватіні
TD Чад
TG Того
TH Таїланд
TJ Таджикистан
TM Туркменістан
TN Туніс
TO Тонга
TR Туреччина
TT Тринідад і Тобаго
TW Taiwan, China
TZ Танзанія
UA Україна
UG Уганда
US США
UY Уругвай
UZ Узбекистан
VA Ватикан
VE Венесуела
VG Британські Віргінські острови
VI Віргінські Острови (США)
VN Вʼєтнам
YE Ємен
YU Югославія
ZA Південно-Африканська Республіка
ZM Замбія
ZW Зімбабве
`,
  vi: `
AE Các Tiểu Vương quốc Ả Rập Thống nhất
AF Afghanistan
AL Albania
AM Armenia
AO Angola
AR Argentina
AT Áo
AU Úc
AW Aruba
AZ Azerbaijan
BA Bosnia và Herzegovina
BB Barbados
BD Bangladesh
BE Bỉ
BF Burkina Faso
BG Bulgaria
BH Bahrain
BI Burundi
BJ Benin
BN Brunei
BO Bolivia
BR Brazil
BT Bhutan
BW Botswana
BY Belarus
BZ Belize
CA Canada
CD Congo - Kinshasa
CF Cộng hòa Trung Phi
CG Congo - Brazzaville
CH Thụy Sĩ
CI Côte d’Ivoire
CL Chile
CM Cameroon
CN Trung Quốc đại lục
CO Colombia
CR Costa Rica
CV Cape Verde
CY Síp
CZ Séc
DE Đức
DJ Djibouti
DK Đan Mạch
DO Cộng hòa Dominica
DZ Algeria
EC Ecuador
EE Estonia
EG Ai Cập
ER Eritrea
ES Tây Ban Nha
ET Ethiopia
FI Phần Lan
FJ Fiji
FR Pháp
GA Gabon
GB Vương quốc Anh
GE Georgia
GH Ghana
GL Greenland
GM Gambia
GN Guinea
GQ Guinea Xích Đạo
GR Hy Lạp
GT Guatemala
GY Guyana
HK Hồng Kông, Trung Quốc
HN Honduras
HR Croatia
HT Haiti
HU Hungary
ID Indonesia
IE Ireland
IL Israel
IM Đảo Man
IN Ấn Độ
IQ Iraq
IS Iceland
IT Italy
JM Jamaica
JO Jordan
JP Nhật Bản
KE Kenya
KG Kyrgyzstan
KH Campuchia
KM Comoros
KR Hàn Quốc
KW Kuwait
KY Quần đảo Cayman
KZ Kazakhstan
LA Lào
LB Li-băng
LK Sri Lanka
LR Liberia
LS Lesotho
LT Litva
LU Luxembourg
LV Latvia
LY Libya
MA Ma-rốc
MC Monaco
MD Moldova
ME Montenegro
MG Madagascar
MK Bắc Macedonia
ML Mali
MM Myanmar (Miến Điện)
MN Mông Cổ
MO Macao, Trung Quốc
MR Mauritania
MT Malta
MU Mauritius
MV Maldives
MW Malawi
MX Mexico
MY Malaysia
MZ Mozambique
NA Namibia
NE Niger
NG Nigeria
NI Nicaragua
NL Hà Lan
NO Na Uy
NP Nepal
NZ New Zealand
OM Oman
PA Panama
PE Peru
PH Philippines
PK Pakistan
PL Ba Lan
PR Puerto Rico
PT Bồ Đào Nha
PY Paraguay
QA Qatar
RE Réunion
RO Romania
RS Serbia
RU Nga
RW Rwanda
SA Ả Rập Xê-út
SE Thụy Điển
SG Singapore
SI Slovenia
SK Slovakia
SL Sierra Leone
SM San Marino
SN Senegal
SO Somalia
SR Suriname
SV El Salvador
SZ Eswatini
TD Chad
TG Togo
TH Thái Lan
TJ Tajikistan
TM Turkmenistan
TN Tunisia
TO Tonga
TR Thổ Nhĩ Kỳ
TT Trinidad và Tobago
TW Taiwan, China
TZ Tanzania
UA Ukraina
UG Uganda
US Hoa Kỳ
UY Uruguay
UZ Uzbekistan
VA Thành Vatican
VE Venezuela
VG Quần đảo Virgin thuộc Anh
VI Quần đảo Virgin thuộc Hoa Kỳ
VN Việt Nam
YE Yemen
YU Nam Tư
ZA Nam Phi
ZM Zambia
ZW Zimbabwe
`,
  'zh-Hans': `
AE 阿拉伯联合酋长国
AF 阿富汗
AL 阿尔巴尼亚
AM 亚美尼亚
AO 安哥拉
AR 阿根廷
AT 奥地利
AU 澳大利亚
AW 阿鲁巴
AZ 阿塞拜疆
BA 波斯尼亚和黑塞哥维那
BB 巴巴多斯
BD 孟加拉国
BE 比利时
BF 布基纳法索
BG 保加利亚
BH 巴林
BI 布隆迪
BJ 贝宁
BN 文莱
BO 玻利维亚
BR 巴西
BT 不丹
BW 博茨瓦纳
BY 白俄罗斯
BZ 伯利兹
CA 加拿大
CD 刚果(金)
CF 中非共和国
CG 刚果(布)
CH 瑞士
CI 科特迪瓦
CL 智利
CM 喀麦隆
CN 中国大陆
CO 哥伦比亚
CR 哥斯达黎加
CV 佛得角
CY 塞浦路斯
CZ 捷克
DE 德国
DJ 吉布提
DK 丹麦
DO 多米尼加共和国
DZ 阿尔及利亚
EC 厄瓜多尔
EE 爱沙尼亚
EG 埃及
ER 厄立特里亚
ES 西班牙
ET 埃塞俄比亚
FI 芬兰
FJ 斐济
FR 法国
GA 加蓬
GB 英国
GE 格鲁吉亚
GH 加纳
GL 格陵兰
GM 冈比亚
GN 几内亚
GQ 赤道几内亚
GR 希腊
GT 危地马拉
GY 圭亚那
HK 中国香港
HN 洪都拉斯
HR 克罗地亚
HT 海地
HU 匈牙利
ID 印度尼西亚
IE 爱尔兰
IL 以色列
IM 马恩岛
IN 印度
IQ 伊拉克
IS 冰岛
IT 意大利
JM 牙买加
JO 约旦
JP 日本
KE 肯尼亚
KG 吉尔吉斯斯坦
KH 柬埔寨
KM 科摩罗
KR 韩国
KW 科威特
KY 开曼群岛
KZ 哈萨克斯坦
LA 老挝
LB 黎巴嫩
LK 斯里兰卡
LR 利比里亚
LS 莱索托
LT 立陶宛
LU 卢森堡
LV 拉脱维亚
LY 利比亚
MA 摩洛哥
MC 摩纳哥
MD 摩尔多瓦
ME 黑山
MG 马达加斯加
MK 北马其顿
ML 马里
MM 缅甸
MN 蒙古
MO 中国澳门
MR 毛里塔尼亚
MT 马耳他
MU 毛里求斯
MV 马尔代夫
MW 马拉维
MX 墨西哥
MY 马来西亚
MZ 莫桑比克
NA 纳米比亚
NE 尼日尔
NG 尼日利亚
NI 尼加拉瓜
NL 荷兰
NO 挪威
NP 尼泊尔
NZ 新西兰
OM 阿曼
PA 巴拿马
PE 秘鲁
PH 菲律宾
PK 巴基斯坦
PL 波兰
PR 波多黎各
PT 葡萄牙
PY 巴拉圭
QA 卡塔尔
RE 留尼汪
RO 罗马尼亚
RS 塞尔维亚
RU 俄罗斯
RW 卢旺达
SA 沙特阿拉伯
SE 瑞典
SG 新加坡
SI 斯洛文尼亚
SK 斯洛伐克
SL 塞拉利昂
SM 圣马力诺
SN 塞内加尔
SO 索马里
SR 苏里南
SV 萨尔瓦多
SZ 斯威士兰
TD 乍得
TG 多哥
TH 泰国
TJ 塔吉克斯坦
TM 土库曼斯坦
TN 突尼斯
TO 汤加
TR 土耳其
TT 特立尼达和多巴哥
TW 中国台湾
TZ 坦桑尼亚
UA 乌克兰
UG 乌干达
US 美国
UY 乌拉圭
UZ 乌兹别克斯坦
VA 梵蒂冈
VE 委内瑞拉
VG 英属维尔京群岛
VI 美属维尔京群岛
VN 越南
YE 也门
YU 南斯拉夫
ZA 南非
ZM 赞比亚
ZW 津巴布韦
`,
  'zh-Hant': `
AE 阿拉伯聯合大公國
AF 阿富汗
AL 阿爾巴尼亞
AM 亞美尼亞
AO 安哥拉
AR 阿根廷
AT 奧地利
AU 澳洲
AW 荷屬阿魯巴
AZ 亞塞拜然
BA 波士尼亞與赫塞哥維納
BB 巴貝多
BD 孟加拉
BE 比利時
BF 布吉納法索
BG 保加利亞
BH 巴林
BI 蒲隆地
BJ 貝南
BN 汶萊
BO 玻利維亞
BR 巴西
BT 不丹
BW 波札那
BY 白俄羅斯
BZ 貝里斯
CA 加拿大
CD 剛果（金夏沙）
CF 中非共和國
CG 剛果（布拉薩）
CH 瑞士
CI 象牙海岸
CL 智利
CM 喀麥隆
CN 中國大陸
CO 哥倫比亞
CR 哥斯大黎加
CV 維德角
CY 賽普勒斯
CZ 捷克
DE 德國
DJ 吉布地
DK 丹麥
DO 多明尼加共和國
DZ 阿爾及利亞
EC 厄瓜多
EE 愛沙尼亞
EG 埃及
ER 厄利垂亞
ES 西班牙
ET 衣索比亞
FI 芬蘭
FJ 斐濟
FR 法國
GA 加彭
GB 英國
GE 喬治亞
GH 迦納
GL 格陵蘭
GM 甘比亞
GN 幾內亞
GQ 赤道幾內亞
GR 希臘
GT 瓜地馬拉
GY 蓋亞那
HK 中國香港
HN 宏都拉斯
HR 克羅埃西亞
HT 海地
HU 匈牙利
ID 印尼
IE 愛爾蘭
IL 以色列
IM 曼島
IN 印度
IQ 伊拉克
IS 冰島
IT 義大利
JM 牙買加
JO 約旦
JP 日本
KE 肯亞
KG 吉爾吉斯
KH 柬埔寨
KM 葛摩
KR 南韓
KW 科威特
KY 開曼群島
KZ 哈薩克
LA 寮國
LB 黎巴嫩
LK 斯里蘭卡
LR 賴比瑞亞
LS 賴索托
LT 立陶宛
LU 盧森堡
LV 拉脫維亞
LY 利比亞
MA 摩洛哥
MC 摩納哥
MD 摩爾多瓦
ME 蒙特內哥羅
MG 馬達加斯加
MK 北馬其頓
ML 馬利
MM 緬甸
MN 蒙古
MO 中國澳門
MR 茅利塔尼亞
MT 馬爾他
MU 模里西斯
MV 馬爾地夫
MW 馬拉威
MX 墨西哥
MY 馬來西亞
MZ 莫三比克
NA 納米比亞
NE 尼日
NG 奈及利亞
NI 尼加拉瓜
NL 荷蘭
NO 挪威
NP 尼泊爾
NZ 紐西蘭
OM 阿曼
PA 巴拿馬
PE 秘魯
PH 菲律賓
PK 巴基斯坦
PL 波蘭
PR 波多黎各
PT 葡萄牙
PY 巴拉圭
QA 卡達
RE 留尼旺
RO 羅馬尼亞
RS 塞爾維亞
RU 俄羅斯
RW 盧安達
SA 沙烏地阿拉伯
SE 瑞典
SG 新加坡
SI 斯洛維尼亞
SK 斯洛伐克
SL 獅子山
SM 聖馬利諾
SN 塞內加爾
SO 索馬利亞
SR 蘇利南
SV 薩爾瓦多
SZ 史瓦帝尼
TD 查德
TG 多哥
TH 泰國
TJ 塔吉克
TM 土庫曼
TN 突尼西亞
TO 東加
TR 土耳其
TT 千里達及托巴哥
TW 中國台灣
TZ 坦尚尼亞
UA 烏克蘭
UG 烏干達
US 美國
UY 烏拉圭
UZ 烏茲別克
VA 梵蒂岡
VE 委內瑞拉
VG 英屬維京群島
VI 美屬維京群島
VN 越南
YE 葉門
YU 南斯拉夫
ZA 南非
ZM 尚比亞
ZW 辛巴威
`,
};
