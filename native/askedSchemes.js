/**
 * The app asks whether it can open these schemes: calls, mails, and profiles in the social networks' apps. Phones
 * answer only for schemes that are declared here.
 */
const askedSchemes = ['tel', 'mailto', 'fb', 'instagram', 'pinterest', 'snssdk1233', 'tiktok', 'twitter']

module.exports = { askedSchemes }
