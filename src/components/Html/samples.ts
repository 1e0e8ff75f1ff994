/** Texts as retailers' editors leave them in the content service, with the marks of the program they come from. */
export const samples = {
  /** Copied from Word. */
  word: `
<html xmlns:o="urn:schemas-microsoft-com:office:office"><head><title>Leaflet</title>
<!--[if gte mso 9]><xml><o:OfficeDocumentSettings><o:AllowPNG/></o:OfficeDocumentSettings></xml><![endif]-->
<style><!-- p.MsoNormal {margin:0cm; font-size:11.0pt; font-family:"Calibri",sans-serif;} --></style></head>
<body lang=EN-GB><div class=WordSection1>
<h1 style='margin-top:12.0pt;line-height:115%'><a name="_Toc1"></a><span lang=EN-GB
style='font-size:16.0pt;line-height:115%;font-family:"Arial",sans-serif;color:#2F5496'>Iron tablets: how to take them<o:p></o:p></span></h1>
<p class=MsoNormal><b><span style='color:black'>Contains <font color=red>milk</font> and soya.</span></b><span
style='color:#333333;background:white'> Keep this leaflet.</span><o:p></o:p></p>
<p class=MsoNormal><o:p>&nbsp;</o:p></p>
<p class=MsoListParagraph style='text-indent:-18.0pt;mso-list:l0 level1 lfo1'><![if !supportLists]><span
style='font-family:Symbol'>·<span style='font:7.0pt "Times New Roman"'>&nbsp;&nbsp;&nbsp; </span></span><![endif]>Do
not exceed the stated dose.<o:p></o:p></p>
<table class=MsoTableGrid border=1 cellspacing=0 width=601 style='width:450.8pt;border-collapse:collapse;border:none'>
 <tr style='height:15.0pt'><td width=601 colspan=2 style='width:450.8pt;border:solid windowtext 1.0pt;background:#D9E2F3'>
  <p class=MsoNormal align=center style='text-align:center'><b>Dose by age<o:p></o:p></b></p></td></tr>
 <tr style='height:15.0pt'><td width=300 style='width:225.4pt;border:solid windowtext 1.0pt;height:15.0pt'>
  <p class=MsoNormal>Adults and children over 12 years<o:p></o:p></p></td><td width=301 style='width:225.4pt;height:15.0pt'>
  <p class=MsoNormal>1 or 2 tablets each morning, with a glass of water<o:p></o:p></p></td></tr>
 <tr style='height:15.0pt'><td width=300 style='width:225.4pt;height:15.0pt'>
  <p class=MsoNormal>Younger children<o:p></o:p></p></td><td width=301 style='width:225.4pt;height:15.0pt'>
  <p class=MsoNormal><span style='color:red'>Do not give</span> without advice<o:p></o:p></p></td></tr>
</table>
<p class=MsoNormal>See also <a href="info/delivery-and-returns"><span style='color:#0563C1'>our leaflets</span></a>.<o:p></o:p></p>
</div></body></html>`,

  /** Copied from Google Docs, which puts a list beside the item that it belongs to. */
  googleDocs: `
<meta charset="utf-8"><b style="font-weight:normal;" id="docs-internal-guid-5f2c0d1e"><h2 dir="ltr"
style="line-height:1.38;margin-top:18pt;"><span style="font-size:16pt;font-family:Arial,sans-serif;color:#000000;background-color:transparent;font-weight:400;white-space:pre-wrap;">How do I return an item?</span></h2><p
dir="ltr" style="line-height:1.38;margin-top:0pt;"><span style="font-size:11pt;color:#000000;white-space:pre-wrap;">Vouchers can</span><span
style="font-size:11pt;color:#ff0000;white-space:pre-wrap;"> not </span><span style="font-size:11pt;color:#000000;white-space:pre-wrap;">be exchanged. For all else:</span></p><br><ol
start="2" style="margin-top:0;padding-inline-start:48px;"><li dir="ltr" style="list-style-type:decimal;font-size:11pt;" aria-level="1"><p
dir="ltr" role="presentation"><span style="font-size:11pt;white-space:pre-wrap;">Choose how to send it:</span></p></li><ul><li
dir="ltr" style="list-style-type:circle;" aria-level="2"><p dir="ltr" role="presentation"><span style="font-size:11pt;">take it to a store, or</span></p></li><li
dir="ltr" aria-level="2"><p dir="ltr" role="presentation"><span style="font-size:11pt;">post it with the label from your order.</span></p></li></ul><li
dir="ltr" aria-level="1"><p dir="ltr" role="presentation"><span style="font-size:11pt;">Wait for our e-mail. The refund takes up to five working days from the day on which the parcel reaches us.</span></p></li></ol></b><br
class="Apple-interchange-newline">`,

  /** Written in a shop's editor, some of it long ago. */
  shopEditor: `
<script>window.track?.('description')</script>
<div class="rte" style="width:600px;font-family:Georgia"><center><h3 style="color:#00594c">Overnight cream</h3></center>
<div style="background-color:#00594c;color:#ffffff;padding:10px 20px;width:600px"><strong>New recipe:</strong> see <a href="/offers" style="color:#ffffff">our offers</a></div>
<p style="font-size:32px;line-height:20px">Wake up to softer, calmer skin</p>
<details><summary>Ingredients</summary><div style="color:#666;font-size:11px">Aqua, <nobr>Prunus Amygdalus</nobr> Dulcis (<font style="background-color:yellow">sweet almond</font>) Oil, 10<sup>6</sup> CFU <blink>Lactobacillus</blink></div></details>
<ul><li>Without perfume</li><li><p>For <em>very</em> dry skin</p></li><li>50&nbsp;ml <s>£14.00</s> <span style="color:#d61616">£9.99</span></li></ul>
<table width="600" cellpadding="10" bgcolor="#f6f6f6"><caption>In short</caption><tr><td width="40">&nbsp;</td><td>Vegan</td><td>Never tested on animals</td><td width="40">&nbsp;</td></tr></table>
<span style="display:block">Made in the Netherlands</span><span style="display:block">Store below 25 °C</span>
<form><fieldset><legend>Questions?</legend><label>Ask our experts</label> <button>Start a chat</button></fieldset></form>
<p style="text-align:center"><a style="display:inline-block;background:#93c90e;color:#fff;width:300px" href="/customer-service/leaflet.pdf">Download the leaflet</a></p></div>`,
}
