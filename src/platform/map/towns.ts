/** `size` is 1 for the largest, which a map names first. */
export type Town = { name: string; latitude: number; longitude: number; size: number }

const list = `
London,51.51,-0.12,1
Bristol,51.45,-2.59,2
Birmingham,52.48,-1.9,1
Manchester,53.48,-2.24,1
Edinburgh,55.95,-3.19,1
Cardiff,51.48,-3.18,1
Glasgow,55.86,-4.25,2
Belfast,54.6,-5.93,1
Leeds,53.8,-1.55,2
Newcastle,54.97,-1.61,1
Liverpool,53.41,-2.98,2
Sheffield,53.38,-1.47,2
Nottingham,52.95,-1.15,2
Southampton,50.9,-1.4,2
Plymouth,50.37,-4.14,1
Norwich,52.63,1.3,1
Aberdeen,57.15,-2.1,1
Inverness,57.48,-4.22,1
Swansea,51.62,-3.94,2
Brighton & Hove,50.83,-0.15,2
Oxford,51.75,-1.26,2
Cambridge,52.2,0.12,2
York,53.96,-1.08,2
Hull,53.74,-0.33,2
Exeter,50.72,-3.53,2
Dundee,56.46,-2.97,2
Derry,55,-7.32,2
Carlisle,54.89,-2.93,2
Leicester,52.63,-1.13,3
Stoke-on-Trent,53,-2.18,3
Reading,51.45,-0.97,3
Bath,51.38,-2.36,3
Canterbury,51.28,1.08,3
Ipswich,52.06,1.15,3
Lincoln,53.23,-0.54,3
Chester,53.19,-2.89,3
Shrewsbury,52.71,-2.75,3
Gloucester,51.86,-2.24,3
Salisbury,51.07,-1.79,3
Truro,50.26,-5.05,3
Bournemouth,50.72,-1.88,3
Portsmouth,50.82,-1.09,3
Milton Keynes,52.04,-0.76,3
Peterborough,52.57,-0.24,3
Northampton,52.24,-0.9,3
Coventry,52.41,-1.51,3
Derby,52.92,-1.48,3
Preston,53.76,-2.7,3
Lancaster,54.05,-2.8,3
Harrogate,53.99,-1.54,3
Middlesbrough,54.57,-1.23,3
Durham,54.78,-1.58,3
Colchester,51.89,0.9,3
Guildford,51.24,-0.57,3
Tunbridge Wells,51.13,0.26,3
Perth,56.4,-3.43,3
Stirling,56.12,-3.94,3
Aberystwyth,52.42,-4.08,3
Bangor,53.23,-4.13,3
Oban,56.41,-5.47,3
Stornoway,58.21,-6.39,2
Kirkwall,58.98,-2.96,3
Lerwick,60.15,-1.14,2
Luton,51.88,-0.42,4
Watford,51.66,-0.4,4
Croydon,51.37,-0.1,4
Slough,51.51,-0.59,4
Chelmsford,51.74,0.47,4
Maidstone,51.27,0.52,4
Southend,51.54,0.71,4
Crawley,51.11,-0.19,4
Basingstoke,51.27,-1.09,4
Swindon,51.56,-1.78,4
Taunton,51.02,-3.1,4
Barnstaple,51.08,-4.06,4
Yeovil,50.94,-2.63,4
Weymouth,50.61,-2.46,4
Eastbourne,50.77,0.28,4
Hastings,50.86,0.58,4
Newport,51.58,-2.99,4
Hereford,52.06,-2.72,4
Worcester,52.19,-2.22,4
Cheltenham,51.9,-2.07,4
Banbury,52.06,-1.34,4
Bedford,52.14,-0.46,4
King's Lynn,52.75,0.4,4
Great Yarmouth,52.61,1.73,4
Bury St Edmunds,52.25,0.71,4
Grimsby,53.57,-0.08,4
Scarborough,54.28,-0.4,4
Doncaster,53.52,-1.13,4
Wolverhampton,52.59,-2.13,4
Wrexham,53.05,-2.99,4
Bolton,53.58,-2.43,4
Blackpool,53.82,-3.05,4
Bradford,53.8,-1.76,4
Kendal,54.33,-2.75,4
Sunderland,54.91,-1.38,4
Dumfries,55.07,-3.61,4
Ayr,55.46,-4.63,4
Falkirk,56,-3.78,4
Elgin,57.65,-3.32,4
Thurso,58.59,-3.52,4
Ballymena,54.86,-6.28,4
Omagh,54.6,-7.3,4
Newry,54.18,-6.34,4
Carmarthen,51.86,-4.31,4
Pembroke,51.67,-4.91,4

Dublin,53.35,-6.26,1
Cork,51.9,-8.47,1
Galway,53.27,-9.05,1
Limerick,52.66,-8.63,2
Waterford,52.26,-7.11,2
Sligo,54.27,-8.47,2
Kilkenny,52.65,-7.25,3
Athlone,53.42,-7.94,3
Tralee,52.27,-9.7,3
Drogheda,53.72,-6.35,3
Letterkenny,54.95,-7.73,3
Wexford,52.34,-6.46,3
Ennis,52.84,-8.98,3
Westport,53.8,-9.52,3
Belmullet,54.22,-9.99,3
Naas,53.22,-6.67,4
Bray,53.2,-6.1,4
Dundalk,54,-6.4,4
Navan,53.65,-6.68,4
Carlow,52.84,-6.93,4
Portlaoise,53.03,-7.3,4
Clonmel,52.35,-7.7,4
Mallow,52.14,-8.65,4
Killarney,52.06,-9.51,4
Bantry,51.68,-9.45,4
Castlebar,53.85,-9.3,4
Clifden,53.49,-10.02,4
Cavan,53.99,-7.36,4
Longford,53.73,-7.79,4
Arklow,52.8,-6.15,4

Amsterdam,52.37,4.89,1
Utrecht,52.09,5.12,2
Rotterdam,51.92,4.48,2
Groningen,53.22,6.57,1
Den Haag,52.08,4.31,2
Eindhoven,51.44,5.48,1
Maastricht,50.85,5.69,2
Arnhem,51.98,5.91,2
Zwolle,52.51,6.09,2
Leeuwarden,53.2,5.8,2
Middelburg,51.5,3.61,2
Enschede,52.22,6.9,2
Breda,51.59,4.78,3
Tilburg,51.56,5.09,3
Den Bosch,51.69,5.3,3
Nijmegen,51.84,5.86,3
Apeldoorn,52.21,5.97,3
Amersfoort,52.16,5.39,3
Haarlem,52.38,4.64,3
Leiden,52.16,4.49,3
Delft,52.01,4.36,3
Gouda,52.01,4.71,3
Dordrecht,51.81,4.67,3
Alkmaar,52.63,4.75,3
Den Helder,52.96,4.76,3
Lelystad,52.52,5.47,3
Assen,52.99,6.56,3
Emmen,52.79,6.9,3
Deventer,52.26,6.16,3
Venlo,51.37,6.17,3
Goes,51.5,3.89,3
Hilversum,52.23,5.18,4
Almere,52.37,5.22,4
Hoorn,52.64,5.06,4
Zaandam,52.44,4.83,4
Ede,52.04,5.66,4
Harderwijk,52.34,5.62,4
Almelo,52.36,6.66,4
Hoogeveen,52.72,6.48,4
Heerenveen,52.96,5.92,4
Sneek,53.03,5.66,4
Delfzijl,53.33,6.92,4
Doetinchem,51.97,6.29,4
Oss,51.77,5.52,4
Helmond,51.48,5.66,4
Weert,51.25,5.71,4
Heerlen,50.89,5.98,4
Roosendaal,51.53,4.46,4
Bergen op Zoom,51.49,4.29,4
Terneuzen,51.34,3.83,4
Zierikzee,51.65,3.92,4
Hoek van Holland,51.98,4.13,4
`

/** The towns are grouped by country: Great Britain, Ireland and the Netherlands. */
export const towns: Town[][] = list
  .trim()
  .split('\n\n')
  .map((country) =>
    country.split('\n').map((line) => {
      const [name = '', ...numbers] = line.split(',')
      const [latitude = 0, longitude = 0, size = 4] = numbers.map(Number)
      return { name, latitude, longitude, size }
    }),
  )
